import { useEffect, useState } from 'react';
import { sharedState } from '@/base/sharedState';

interface Host {
  id: number;
  priority: number;
}

/** Who can draw the dialog, and the term that it shows. The first host is the one that draws. */
interface GlossaryState {
  hosts: readonly Host[];
  open: { name: string } | null;
}

export const useGlossary = sharedState<GlossaryState>(() => ({ hosts: [], open: null }));

let lastId = 0;

export function closeGlossaryTerm(): void {
  useGlossary.setState({ open: null });
}

export function registerHost(priority: number): number {
  lastId += 1;
  const host = { id: lastId, priority };
  useGlossary.setState(({ hosts }) => ({
    hosts: [...hosts, host].sort((a, b) => b.priority - a.priority || a.id - b.id),
  }));
  return host.id;
}

/** Takes a host away; with the last one the open term closes. */
export function unregisterHost(id: number): void {
  useGlossary.setState(({ hosts, open }) => {
    const left = hosts.filter((host) => host.id !== id);
    return { hosts: left, open: left.length > 0 ? open : null };
  });
}

/** Makes the component a host while it is mounted; true while it is the one that draws. */
export function useHost(priority: number): boolean {
  const [id, setId] = useState<number | null>(null);
  useEffect(() => {
    const registered = registerHost(priority);
    setId(registered);
    return () => unregisterHost(registered);
  }, [priority]);
  return useGlossary(({ hosts }) => hosts[0]?.id === id);
}

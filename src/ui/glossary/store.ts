import { useEffect, useState } from 'react';
import { create } from 'zustand';
import type { Palette } from '../palette';

interface Host {
  id: number;
  priority: number;
}

/** Who can draw the dialog, and the term that it shows. The first host is the one that draws. */
interface GlossaryState {
  hosts: readonly Host[];
  open: { name: string; palette?: Palette } | null;
}

export const useGlossary = create<GlossaryState>()(() => ({ hosts: [], open: null }));

let lastId = 0;

export function showTerm(name: string, palette?: Palette): void {
  useGlossary.setState({ open: { name, palette } });
}

export function closeGlossaryTerm(): void {
  useGlossary.setState({ open: null });
}

/** Makes the component a host while it is mounted; true while it is the one that draws. */
export function useHost(priority: number): boolean {
  const [id] = useState(() => {
    lastId += 1;
    return lastId;
  });
  useEffect(() => {
    useGlossary.setState(({ hosts }) => ({
      hosts: [...hosts, { id, priority }].sort((a, b) => b.priority - a.priority || a.id - b.id),
    }));
    return () =>
      useGlossary.setState(({ hosts, open }) => {
        const left = hosts.filter((host) => host.id !== id);
        return { hosts: left, open: left.length > 0 ? open : null };
      });
  }, [id, priority]);
  return useGlossary(({ hosts }) => hosts[0]?.id === id);
}

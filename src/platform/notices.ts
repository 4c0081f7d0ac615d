import { create } from 'zustand';

/** What the browser's dialog has to say; browsers have no alert of the platform's own. */
interface Notice {
  id: number;
  title: string;
  message: string;
}

const useWaiting = create<readonly Notice[]>()(() => []);

let lastId = 0;

export function addNotice(title: string, message: string): void {
  lastId += 1;
  const notice = { id: lastId, title, message };
  useWaiting.setState((waiting) => [...waiting, notice], true);
}

/** The notice that the user has before them, if any. */
export function useNotice(): Notice | undefined {
  return useWaiting((waiting) => waiting[0]);
}

export function closeNotice(): void {
  useWaiting.setState((waiting) => waiting.slice(1), true);
}

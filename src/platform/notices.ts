import { sharedState } from '@/base/sharedState';
import type { Question } from './dialog';

/**
 * A message or a question in the browser's dialog; browsers have no alert of the platform's own.
 */
interface Notice {
  id: number;
  title: string;
  message: string;
  /** The answers, where it is a question. */
  yes?: string;
  no?: string;
  onClose?: (yes: boolean) => void;
}

const useWaiting = sharedState<readonly Notice[]>(() => []);

let lastId = 0;

export function addNotice(title: string, message: string): void {
  add({ title, message });
}

export function addQuestion(question: Question): Promise<boolean> {
  return new Promise((onClose) => add({ ...question, onClose }));
}

/** The notice that the user has before them, if any. */
export function useNotice(): Notice | undefined {
  return useWaiting((waiting) => waiting[0]);
}

export function closeNotice(yes: boolean): void {
  const [notice, ...waiting] = useWaiting.getState();
  useWaiting.setState(waiting, true);
  notice?.onClose?.(yes);
}

function add(notice: Omit<Notice, 'id'>): void {
  lastId += 1;
  const added = { ...notice, id: lastId };
  useWaiting.setState((waiting) => [...waiting, added], true);
}

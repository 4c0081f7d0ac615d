import { sharedState } from '@/base/sharedState';

export interface Question {
  title: string;
  message: string;
  yes: string;
  no: string;
  /** Neither answer loses anything, so neither stands out or has the focus at first. */
  harmless?: true;
}

/** A message, or a question with its answers. */
export interface Notice extends Partial<Question> {
  id: number;
  title: string;
  message: string;
  /** It can be closed without an answer, which doesn't count as "no". */
  canBeLeft?: boolean;
  /** Gets null where it was closed without an answer. */
  onClose?: (yes: boolean | null) => void;
}

/** What the user is told and asked, one after the other: the first is the one on the screen. */
export const useNotices = sharedState<readonly Notice[]>(() => []);

let lastId = 0;

/** Tells the user something that they close with a button. Returns at once. */
export function notify(title: string, message: string): void {
  add({ title, message });
}

/**
 * Asks whether to go on with something.
 *
 * @param closed the result when the question is closed without an answer: null where "no" does something, too
 */
export function ask(question: Question): Promise<boolean>;
export function ask(question: Question, closed: null): Promise<boolean | null>;
export function ask(question: Question, closed: false | null = false): Promise<boolean | null> {
  return new Promise((resolve) => {
    const onClose = (yes: boolean | null) => resolve(yes ?? closed);
    add({ ...question, canBeLeft: closed === null, onClose });
  });
}

/** Closes all questions: after a lock, somebody else may answer them. */
export function refuseQuestions(): void {
  const notices = useNotices.getState();
  useNotices.setState(
    notices.filter(({ onClose }) => !onClose),
    true,
  );
  for (const { onClose } of notices) onClose?.(null);
}

/** The first answer to a question counts. */
export function closeNotice(notice: Notice, yes: boolean | null): void {
  useNotices.setState((notices) => notices.filter((each) => each !== notice), true);
  notice.onClose?.(yes);
}

function add(notice: Omit<Notice, 'id'>): void {
  lastId += 1;
  const added = { ...notice, id: lastId };
  useNotices.setState((notices) => [...notices, added], true);
}

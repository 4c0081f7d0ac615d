import type { ViewProps } from 'react-native';

/** Makes several texts one title of the page for screen readers. Phones tell no levels of headings. */
export const pageHeading = { role: 'heading', accessible: true, 'aria-level': 1 } as ViewProps;

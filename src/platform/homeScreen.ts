/** Whether an app can put widgets on the device's home screen. */
export const hasWidgets: boolean = true;

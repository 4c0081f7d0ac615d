const { withEntitlementsPlist } = require('expo/config-plugins');

/**
 * The notification library asks for push, too. Reminders come from the phone itself, and with this
 * entitlement nobody could install the app without a paid developer account. It has to stand before
 * the library in app.json: what stands first has the last word.
 */
module.exports = (config) =>
  withEntitlementsPlist(config, (entitlements) => {
    delete entitlements.modResults['aps-environment'];
    return entitlements;
  });

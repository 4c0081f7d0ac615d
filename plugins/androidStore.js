const { withGradleProperties } = require('expo/config-plugins');

/** Android's key-value store holds 6 MB unless told otherwise: too little for years of events. */
module.exports = (config) =>
  withGradleProperties(config, (properties) => {
    properties.modResults.push({
      type: 'property',
      key: 'AsyncStorage_db_size_in_MB',
      value: '200',
    });
    return properties;
  });

const { withEntitlementsPlist } = require('expo/config-plugins')

/** Removes the push entitlement from the iOS app, because free developer accounts cannot sign it. */
module.exports = (config) =>
  withEntitlementsPlist(config, (project) => {
    delete project.modResults['aps-environment']
    return project
  })

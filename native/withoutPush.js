const { withEntitlementsPlist } = require('expo/config-plugins')

/** An iPhone app that does not ask for push messages, which free developer accounts may not sign. */
module.exports = (config) =>
  withEntitlementsPlist(config, (project) => {
    delete project.modResults['aps-environment']
    return project
  })

const { IOSConfig, withXcodeProject } = require('expo/config-plugins');

/** Without this framework in the app, the package that asks for the permission to track finds nothing to ask with, and keeps silent. */
module.exports = (config) =>
  withXcodeProject(config, (project) => {
    IOSConfig.XcodeUtils.addFramework({
      project: project.modResults,
      projectName: project.modRequest.projectName,
      framework: 'AppTrackingTransparency.framework',
    });
    return project;
  });

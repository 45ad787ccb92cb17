const { IOSConfig, withXcodeProject } = require('expo/config-plugins');

/** Without this framework, the package that asks for the permission to track never asks, and reports no error. */
module.exports = (config) =>
  withXcodeProject(config, (project) => {
    IOSConfig.XcodeUtils.addFramework({
      project: project.modResults,
      projectName: project.modRequest.projectName,
      framework: 'AppTrackingTransparency.framework',
    });
    return project;
  });

const { AndroidConfig, withGradleProperties } = require('expo/config-plugins');

/** With the template's settings, `./gradlew bundleRelease` can run out of memory. */
module.exports = (config) =>
  withGradleProperties(config, (properties) => {
    const { updateAndroidBuildProperty } = AndroidConfig.BuildProperties;
    updateAndroidBuildProperty(properties.modResults, 'org.gradle.jvmargs', '-Xmx4g -XX:MaxMetaspaceSize=1g');
    return properties;
  });

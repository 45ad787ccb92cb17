const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/** The app has light colours only, so Android's own dialogs and the splash screen are light, too. */
module.exports = (config) =>
  withAndroidStyles(config, (styles) => {
    const theme = styles.modResults.resources.style.find(({ $ }) => $.name === 'AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    styles.modResults = AndroidConfig.Styles.assignStylesValue(styles.modResults, {
      add: true,
      parent: { name: 'Theme.App.SplashScreen', parent: 'AppTheme' },
      name: 'android:windowBackground',
      value: '@color/splashscreen_background',
    });
    return styles;
  });

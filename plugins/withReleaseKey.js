/**
 * Edits the text of the Android application's Gradle build: it adds a signing configuration,
 * points the release build at it, and appends a check of the settings.
 */
const { withAppBuildGradle } = require('expo/config-plugins');

// Expo's project signs releases with a public debug key. Gradle reads the real key from environment variables instead.
const settings = ['ANDROID_KEYSTORE', 'ANDROID_KEYSTORE_PASSWORD', 'ANDROID_KEY_ALIAS'];
const [path, password, alias] = settings.map((name) => `System.getenv('${name}')`);

/**
 * A relative path counts from the folder above the Gradle root, and an absolute one stays as it
 * is.
 */
const releaseKey = `
        release {
            storeFile = ${path} ? rootDir.parentFile.toPath().resolve(${path}).toFile() : null
            storePassword = ${password}
            keyAlias = ${alias}
            keyPassword = ${password}
        }`;

/**
 * The check asks the finished task graph, so debug builds work without the settings.
 */
const keyCheck = `
gradle.taskGraph.whenReady { graph ->
    def missing = ['${settings.join("', '")}'].findAll { !System.getenv(it) }
    if (missing && graph.hasTask(':app:preReleaseBuild')) {
        throw new GradleException("A release build needs its signing key: \${missing.join(', ')} not set")
    }
}
`;

module.exports = (config) =>
  withAppBuildGradle(config, (config) => {
    const { modResults } = config;
    if (modResults.contents.includes(settings[0])) return config;
    // `[^}]*` cannot cross the closing brace of the block just inserted, so the second replacement
    // reaches the release build type.
    const signed = modResults.contents
      .replace(/signingConfigs \{/, `$&${releaseKey}`)
      .replace(/(release \{[^}]*signingConfig signingConfigs\.)debug/, '$1release');
    if (!signed.includes('signingConfigs.release')) throw new Error('the native project no longer signs as expected');
    modResults.contents = signed + keyCheck;
    return config;
  });

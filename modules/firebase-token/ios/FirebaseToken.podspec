Pod::Spec.new do |s|
  s.name           = 'FirebaseToken'
  s.version        = '1.0.0'
  s.summary        = 'Push messages through Firebase on an iPhone'
  s.license        = 'UNLICENSED'
  s.author         = 'Quellora'
  s.homepage       = 'https://docs.expo.dev/modules/'
  s.source         = { git: '' }
  s.platforms      = { ios: '16.4' }
  s.swift_version  = '5.9'
  s.static_framework = true
  s.source_files   = '*.swift'
  s.dependency 'ExpoModulesCore'

  # Only a build with Firebase's settings contains Firebase. Expo makes the pods that are named here importable from
  # Swift, which Firebase's own Swift code needs of the last two.
  if Dir.glob(File.join(Pod::Config.instance.project_root, '*', 'GoogleService-Info.plist')).any?
    s.dependency 'FirebaseMessaging', '~> 12.0'
    s.dependency 'FirebaseCore'
    s.dependency 'GoogleUtilities'
  end
end

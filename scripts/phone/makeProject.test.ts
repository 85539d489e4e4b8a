/*
 * Makes real projects for both platforms with Capacitor's command line, and reads the files that
 * come out; nothing is compiled. Each platform is made twice, with a change between the two runs
 * like one that a maker of the app would make, so the tests see both that a project is complete
 * and that an update keeps such changes. Both share one folder under `phone/`, named after an app
 * id that is used only here, which is removed before and after the tests. As npm may have to load
 * packages, the first steps have a long time limit.
 */
import { chmodSync, existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { delimiter, dirname, join, resolve } from 'node:path'
import { parse } from 'plist'
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest'
import { describeApp, OLDEST_IOS } from './describeApp.mjs'
import { changeFile, writeFile } from './files.mjs'
import { makeProject } from './makeProject.mjs'

/**
 * The empty team matters: with one, `changeXcodeProject` would write it over the team that the iOS
 * tests put in.
 */
const app = describeApp({
  APP_NAME: 'Pelio',
  APP_HOST: 'https://pelio.example.com',
  MOBILE_PACKAGE_NAME: 'com.example.projecttest',
  APPLE_TEAM_ID: '',
})
const FOLDER = `phone/${app.id}`
/** The first time, npm loads the command line of Capacitor. */
const DOWNLOAD = 300_000

/**
 * One page takes the place of Vite's build, whose output these tests don't need. Its title shows
 * later whether the site has reached the project.
 */
const make = (platform: string) =>
  makeProject(platform, app, (site: string) => writeFile(`${site}/index.html`, '<title>Pelio</title>'))

const list = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter(entry => entry.isFile())
    .map(entry => join(entry.parentPath, entry.name))

/** What the first group of an expression matches, everywhere in the text. */
const find = (text: string, expression: RegExp) => [...text.matchAll(expression)].map(([, group]) => group!)

/**
 * `resolve` takes each path from `folder`, so `../../x` leads out of it just as it does for the
 * tool that reads the file.
 */
const findMissing = (folder: string, paths: string[]) =>
  paths.filter(path => !existsSync(resolve(folder, path)))

/** On a Mac, Capacitor needs these, and would install the pods and clean the project. The tests read only its files. */
function replaceMacCommands() {
  // The path is absolute because `PATH` is also searched by processes that run in other folders.
  const folder = resolve(FOLDER, 'commands')
  for (const name of ['pod', 'xcodebuild']) {
    // A script with nothing but this line ends with status 0, which counts as success.
    writeFile(`${folder}/${name}`, '#!/bin/sh\n')
    chmodSync(`${folder}/${name}`, 0o755)
  }
  // The folder comes first, so these commands win over real ones. `runCapacitor` passes the
  // changed `PATH` on with the rest of `process.env`.
  vi.stubEnv('PATH', folder + delimiter + process.env.PATH)
}

const clear = () => rmSync(FOLDER, { recursive: true, force: true })
// A run that was broken off may have left a project, and the first `make` would then only update
// it. The commands lie in the same folder, so they are written after it is cleared.
beforeAll(() => {
  clear()
  replaceMacCommands()
})
afterAll(clear)

describe('the project for Android', () => {
  const project = `${FOLDER}/android`
  const main = `${project}/app/src/main`
  const read = (path: string) => readFileSync(`${project}/${path}`, 'utf8')

  // Between the two runs, the project gets a file and a signing block such as its maker adds. The
  // tests below then look for both in the updated project.
  beforeAll(async () => {
    await make('android')
    writeFileSync(`${project}/app/google-services.json`, '{}')
    changeFile(`${project}/app/build.gradle`, (text: string) =>
      text.replace('buildTypes {', 'signingConfigs { release { } }\n$&'),
    )
    await make('android')
  }, DOWNLOAD)

  test('is the brand’s app, and keeps what the maker’s accounts gave it', () => {
    // `[^]*` also matches line ends, so one expression checks two places in the file and their
    // order.
    expect(read('app/build.gradle')).toMatch(/applicationId "com.example.projecttest"[^]*signingConfigs/)
    expect(read('app/google-services.json')).toBe('{}')
    expect(read('app/src/main/assets/public/index.html')).toContain('Pelio')
    expect(read('app/src/main/res/values/brand.xml')).toMatch(/>Pelio<[^]*>#0f7b83</)
  })

  test('may do what the client does, and opens the site’s links', () => {
    const manifest = read('app/src/main/AndroidManifest.xml')
    for (const part of [
      'permission.CAMERA',
      'permission.ACCESS_FINE_LOCATION',
      'messaging.default_notification_icon',
      'windowSoftInputMode="adjustResize"',
    ])
      expect(manifest).toContain(part)
    expect(manifest).toMatch(/autoVerify="true"[^]*android:host="pelio\.example\.com"/)
  })

  test('leaves the user’s data out of backups and moves to a new phone', () => {
    const manifest = read('app/src/main/AndroidManifest.xml')
    expect(manifest).toMatch(/allowBackup="false"[^]*dataExtractionRules="@xml\/data_extraction_rules"/)
  })

  test('follows a link once, not again whenever Android has ended the app', () => {
    const [activity] = list(`${main}/java`).filter(path => path.endsWith('/MainActivity.java'))
    // The order counts: `setIntent` has to replace the old intent before `super.onCreate` reads
    // it.
    const calls = find(readFileSync(activity!, 'utf8'), /(void onCreate|setIntent|super\.onCreate)\(/g)
    expect(calls).toEqual(['void onCreate', 'setIntent', 'super.onCreate'])
  })

  test('ends the pages of the in-app browser above the keyboard', () => {
    const [browser] = list(`${project}/capacitor-cordova-android-plugins`).filter(path =>
      path.endsWith('/InAppBrowser.java'),
    )
    expect(readFileSync(browser!, 'utf8')).toContain('main.setFitsSystemWindows(true)')
  })

  test('has every resource and package that it names', () => {
    const resources = list(`${main}/res`)
    const values = resources.filter(path => path.includes('/values/')).map(path => readFileSync(path, 'utf8'))
    const sources = [...resources.filter(path => path.endsWith('.xml')), `${main}/AndroidManifest.xml`]
    const named = sources.flatMap(path => find(readFileSync(path, 'utf8'), /[">]@(\w+\/[\w.]+)["<]/g))
    const missing = named.filter(name => {
      const [type, id] = name.split('/')
      // A resource is either a file or an entry in a file of values. `mipmap/ic_launcher` is found
      // as `/res/mipmap-xxxhdpi/ic_launcher.png`, since the folder's name need only start with the
      // type.
      const isFile = resources.some(path => path.includes(`/res/${type}`) && path.includes(`/${id}.`))
      return !isFile && !values.some(text => text.includes(`<${type} name="${id}"`))
    })
    // Without a name that is surely there, an expression that finds nothing would pass the next
    // check.
    expect(named).toContain('mipmap/ic_launcher')
    expect(missing).toEqual([])

    const packages = find(read('capacitor.settings.gradle'), /new File\('(.+)'\)/g)
    expect(packages.length).toBeGreaterThan(10)
    expect(findMissing(project, packages)).toEqual([])
  })
})

describe('the project for iOS', () => {
  const project = `${FOLDER}/ios/App`
  const read = (path: string) => readFileSync(`${project}/${path}`, 'utf8')
  const xcodeProject = 'App.xcodeproj/project.pbxproj'

  // The second run has to keep the team that is written into the project here, as if somebody had
  // chosen it in Xcode.
  beforeAll(async () => {
    await make('ios')
    changeFile(`${project}/${xcodeProject}`, (text: string) =>
      text.replaceAll('CODE_SIGN_STYLE = Automatic;', '$& DEVELOPMENT_TEAM = TEAM123456;'),
    )
    await make('ios')
  }, DOWNLOAD)

  test('is the brand’s app, and keeps the team that signs it', () => {
    expect(read(xcodeProject)).toContain('PRODUCT_BUNDLE_IDENTIFIER = com.example.projecttest;')
    expect(read(xcodeProject)).toContain('DEVELOPMENT_TEAM = TEAM123456;')
    expect(read('App/public/index.html')).toContain('Pelio')
  })

  test('is only for phones on which the site runs', () => {
    expect(read('Podfile')).toContain(`platform :ios, '${OLDEST_IOS}'`)
    expect(read(xcodeProject)).toContain(`IPHONEOS_DEPLOYMENT_TARGET = ${OLDEST_IOS};`)
  })

  test('gives a reason for each permission, or else iOS would end the app', () => {
    const info = parse(read('App/Info.plist')) as Record<string, unknown>
    // Leaves out empty reasons too, so that a permission with an empty text counts as missing.
    const reasons = Object.keys(info).filter(name => name.endsWith('UsageDescription') && info[name])
    expect(reasons).toEqual(
      expect.arrayContaining([
        'NSCameraUsageDescription',
        'NSMicrophoneUsageDescription',
        'NSPhotoLibraryAddUsageDescription',
        'NSLocationWhenInUseUsageDescription',
        'NSCalendarsUsageDescription',
        'NSCalendarsWriteOnlyAccessUsageDescription',
        'NSUserTrackingUsageDescription',
      ]),
    )
    expect(info.CFBundleDisplayName).toBe('Pelio')
  })

  test('receives pushes and the site’s links', () => {
    // The exact list also shows that the second run hasn't added the callbacks again.
    expect(find(read('App/AppDelegate.swift'), /(did\w+ForRemoteNotifications\w+) /g)).toEqual([
      'didRegisterForRemoteNotificationsWithDeviceToken',
      'didFailToRegisterForRemoteNotificationsWithError',
    ])
    expect(read(xcodeProject)).toContain('CODE_SIGN_ENTITLEMENTS = App/App.entitlements;')
    expect(parse(read('App/App.entitlements'))).toEqual({
      'aps-environment': 'development',
      'com.apple.developer.associated-domains': ['applinks:pelio.example.com'],
    })
  })

  test('lets no framed page call the phone’s functions, also after another installation of the packages', () => {
    const handler = readFileSync(
      'node_modules/@capacitor/ios/Capacitor/Capacitor/WebViewDelegationHandler.swift',
      'utf8',
    )
    expect(handler).toMatch(
      /didReceive message: WKScriptMessage\) \{\s+guard message\.frameInfo\.isMainFrame, let bridge = bridge else/,
    )
    // Compares the name that the app delegate uses with the one that the changed file declares. If
    // they differed, the app couldn't be compiled. The list has one entry, so the constant is
    // declared once, even after two runs.
    const [mark] = find(read('App/AppDelegate.swift'), /isBridgeProtected = (\w+)/g)
    expect(find(handler, /^public let (\w+) = true$/gm)).toEqual([mark])
  })

  test('has every file and package that it names', () => {
    const references = find(
      read(xcodeProject),
      /PBXFileReference;.* path = "?([^";]+)"?; sourceTree = "<group>"/g,
    )
    expect(references).toEqual(expect.arrayContaining(['PrivacyInfo.xcprivacy', 'InfoPlist.xcstrings']))
    // Paths in `Pods/` are left out, because the `pod` command of these tests installs nothing.
    expect(
      findMissing(
        `${project}/App`,
        references.filter(path => !path.startsWith('Pods/')),
      ),
    ).toEqual([])

    // Each `Contents.json` names images that lie beside it, so they are looked up from its own
    // folder.
    for (const path of list(`${project}/App/Assets.xcassets`).filter(path => path.endsWith('Contents.json')))
      expect(findMissing(dirname(path), find(readFileSync(path, 'utf8'), /"filename" ?: "(.+?)"/g))).toEqual(
        [],
      )

    const pods = read('Podfile')
    expect(pods).toContain('BarcodeScanning')
    // The Podfile names its local packages by paths from its own folder, which is `project`.
    expect(findMissing(project, find(pods, /:path => '(.+)'/g))).toEqual([])
  })
})

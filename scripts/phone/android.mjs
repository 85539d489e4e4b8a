/*
 * Makes an Android project of Capacitor a brand's app. `completeAndroid` replaces the resources,
 * draws the logo as vector images, and changes the activity and the Gradle file in place, so that
 * their other lines stay. It runs before Capacitor's sync, and `makeRoomInBrowser` after it, on
 * the Java code of a plugin.
 */
import { copyFileSync, readdirSync, rmSync } from 'node:fs'
import { AMBER, DOT_RADIUS, LINE_WIDTH } from '../pictures/marks.mjs'
import { changeFile, layOver, writeFile } from './files.mjs'

const GRID = 512

/**
 * Two half circles, because an arc that ends where it starts draws nothing. `circle(10, 10, 4)`
 * starts at 6,10, goes 8 to the right and then 8 back.
 */
const circle = (x, y, r) => `M${x - r},${y}a${r},${r} 0 1,0 ${2 * r},0a${r},${r} 0 1,0 ${-2 * r},0`

/** A brand's logo in the middle of a square, whose size is measured on the logo's own grid. */
const drawLogo = (
  { line, dot: [x, y] },
  size,
  ground = '#00000000',
) => `<?xml version="1.0" encoding="utf-8"?>
<vector xmlns:android="http://schemas.android.com/apk/res/android"
    android:width="108dp"
    android:height="108dp"
    android:viewportWidth="${size}"
    android:viewportHeight="${size}">
    <group
        android:translateX="${(size - GRID) / 2}"
        android:translateY="${(size - GRID) / 2}">
        <path
            android:fillColor="${ground}"
            android:pathData="${circle(GRID / 2, GRID / 2, GRID / 2)}" />
        <path
            android:pathData="${line}"
            android:strokeColor="#FFFFFF"
            android:strokeLineCap="round"
            android:strokeLineJoin="round"
            android:strokeWidth="${LINE_WIDTH}" />
        <path
            android:fillColor="${AMBER}"
            android:pathData="${circle(x, y, DOT_RADIUS)}" />
    </group>
</vector>
`

const LAUNCH = `
    /** Android starts an app that it has ended with the link or push that first opened it. Nobody asks for that again. */
    @Override
    protected void onCreate(Bundle savedInstanceState) {
        boolean isFromHistory = (getIntent().getFlags() & Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0;
        if (savedInstanceState != null || isFromHistory) setIntent(new Intent());
        super.onCreate(savedInstanceState);
    }
`

/**
 * An activity that has the method already stays as it is, or else each run would add another.
 * `replace` with a string changes the first match only, so the new imports are written once, above
 * the first import.
 */
const followLinksOnce = activity =>
  changeFile(activity, text =>
    text.includes(LAUNCH)
      ? text
      : text
          .replace('import ', 'import android.content.Intent;\nimport android.os.Bundle;\n$&')
          .replace('extends BridgeActivity {', `$&\n${LAUNCH}`),
  )

const IN_APP_BROWSER =
  'capacitor-cordova-android-plugins/src/main/java/org/apache/cordova/inappbrowser/InAppBrowser.java'

/** Since Android 15, the pages of the in-app browser would lie below the status bar and the keyboard. */
export const makeRoomInBrowser = project =>
  changeFile(`${project}/${IN_APP_BROWSER}`, text =>
    text.replace('main.setOrientation(LinearLayout.VERTICAL);', '$& main.setFitsSystemWindows(true);'),
  )

export function completeAndroid(project, { id, name, host, brand, version, build }) {
  const resources = `${project}/app/src/main/res`
  // Clears the old images and values first, so that none stays beside a new one of the same name.
  for (const folder of readdirSync(resources))
    if (/^(drawable|mipmap|values)/.test(folder)) rmSync(`${resources}/${folder}`, { recursive: true })
  layOver('scripts/phone/android', project, { APP_NAME: name, APP_HOST: host, COLOUR: brand.ground })

  // Launchers show two thirds of an icon's drawing.
  writeFile(`${resources}/drawable/ic_launcher_foreground.xml`, drawLogo(brand, 1.5 * GRID))
  // On a grid of 1024, the logo is moved by (1024 - 512) / 2 = 256 and fills half the width.
  writeFile(`${resources}/drawable/splash.xml`, drawLogo(brand, 2 * GRID, brand.ground))
  // For Android 7, which has no icons in layers.
  const icon = `${resources}/mipmap-xxxhdpi/ic_launcher.png`
  // Makes the folder, which the loop above has removed: `copyFileSync` doesn't make any.
  writeFile(icon, '')
  copyFileSync(`public/favicon/${name}/android-chrome-192x192.png`, icon)

  // The folders follow the id: `com.example.app` is in `com/example/app`.
  followLinksOnce(`${project}/app/src/main/java/${id.replaceAll('.', '/')}/MainActivity.java`)
  changeFile(`${project}/app/build.gradle`, text =>
    text
      .replace(/versionCode .*/, `versionCode ${build}`)
      .replace(/versionName .*/, `versionName "${version}"`),
  )
}

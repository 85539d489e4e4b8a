// Makes a brand's phone app, or brings it up to date: `APP_NAME=Lumora npm run phone ios`.
import { existsSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { installDependencies } from './dependencies.mjs'

// The paths from here on, such as `package-lock.json` and `phone/`, are relative to the root of
// the repository.
process.chdir(fileURLToPath(new URL('..', import.meta.url)))
installDependencies()

/**
 * Static imports would be resolved before `installDependencies` runs, and fail where
 * `node_modules` is missing.
 */
const { build, loadEnv } = await import('vite')
const { describeApp } = await import('./phone/describeApp.mjs')
const { makeProject } = await import('./phone/makeProject.mjs')

function stop(message) {
  console.error(`\n  ${message}\n`)
  process.exit(1)
}

const [platform] = process.argv.slice(2)
if (platform !== 'android' && platform !== 'ios')
  stop('Which phone? `npm run phone android` or `npm run phone ios`')

/**
 * With an empty prefix, Vite returns all variables, not just those that start with `VITE_`.
 */
const settings = loadEnv('production', '.', '')
if (!URL.canParse(settings.APP_HOST))
  stop('APP_HOST is missing or has no "https://": the site whose links open the app. See .env.example.')

const app = describeApp(settings)
/**
 * `makeProject` chooses the folder of the site, and calls this function once the native project is
 * complete.
 */
const project = await makeProject(platform, app, site => build({ logLevel: 'warn', build: { outDir: site } }))
console.log(`\n  ${app.name} for ${platform} is in ${project}\n`)
if (platform === 'android' && !existsSync(`${project}/app/google-services.json`))
  console.log('  It still needs app/google-services.json, or else it ends when somebody signs in.\n')

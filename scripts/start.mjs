/*
 * Starts the client and its local gateway on one Vite server, then prints the address and an
 * account to sign in with.
 */
import { fileURLToPath } from 'node:url'
import { installDependencies } from './dependencies.mjs'

process.chdir(fileURLToPath(new URL('..', import.meta.url)))
installDependencies()

const port = process.env.PORT ?? '5173'
const address = `http://localhost:${port}`
process.env.PORT = port
// A host that is already set stays.
process.env.API_HOST ??= address
process.env.APP_HOST ??= address

/**
 * A static import would need Vite before the dependencies are installed.
 */
const { createServer } = await import('vite')
const server = await createServer()
await server.listen().catch(error => {
  console.error(`\n  ${error.message}. PORT chooses another one.\n`)
  process.exit(1)
})
const { PASSWORD, PEOPLE } = await server.ssrLoadModule('/gateway/data/accounts.ts')

console.log(`
  The client and its local gateway run at ${address}
  Sign in as ${PEOPLE.employee.email} with the password ${PASSWORD}
`)

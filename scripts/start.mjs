import { installDependencies } from './dependencies.mjs'

process.chdir(new URL('..', import.meta.url).pathname)
installDependencies()

const port = process.env.PORT ?? '5173'
const address = `http://localhost:${port}`
process.env.PORT = port
process.env.API_HOST ??= address
process.env.APP_HOST ??= address

const { createServer } = await import('vite')
const server = await createServer()
await server.listen()
console.log(`\n  The client and its local gateway run at ${address}\n`)

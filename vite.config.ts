import react from '@vitejs/plugin-react'
import { fileURLToPath } from 'node:url'
import { defineConfig } from 'vite'
import { BUILD_SETTINGS } from './src/config/buildSettings.ts'

export default defineConfig({
  plugins: [react()],
  envPrefix: [...BUILD_SETTINGS],
  resolve: { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } },
  server: { port: Number(process.env.PORT ?? 5173), strictPort: true },
  preview: { port: Number(process.env.PORT ?? 5173), strictPort: true },
})

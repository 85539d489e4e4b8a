declare module 'piano-analytics-js' {
  export const pianoAnalytics: {
    setConfigurations: (configuration: Record<string, unknown>) => void
    setProperties: (properties: Record<string, unknown>, options: { persistent: boolean }) => void
    sendEvent: (name: string, data: Record<string, unknown>, options: object) => void
  }
}

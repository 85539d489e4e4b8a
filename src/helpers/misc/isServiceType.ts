/** Whether a service has the given name, or one of the given names. */
export const isServiceType = (service: { name: string }, names: string | readonly string[]) =>
  typeof names === 'string' ? service.name === names : names.includes(service.name)

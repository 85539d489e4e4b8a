import type { Theme } from '@/modules/Core/types/coreState'

const theme = (id: string, name: string, main: string, second: string, third: string): Theme => ({
  id,
  name,
  settings: [
    { key: 'mainColor', value: main },
    { key: 'secondaryColorA', value: second },
    { key: 'secondaryColorB', value: third },
  ],
})

export const THEMES = [
  theme('e0a2f1d4-3b86-4b0a-9f0c-6d2c7b5a1e01', 'River', '#1D5D9B', '#2A7F62', '#F3A728'),
  theme('e0a2f1d4-3b86-4b0a-9f0c-6d2c7b5a1e02', 'Brick', '#9C3B2E', '#2C6E6B', '#E8C547'),
]

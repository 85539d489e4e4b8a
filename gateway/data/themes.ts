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
  theme('e0a2f1d4-3b86-4b0a-9f0c-6d2c7b5a1e01', 'River', '#1B4F72', '#1E8449', '#F3A728'),
  theme('e0a2f1d4-3b86-4b0a-9f0c-6d2c7b5a1e02', 'Brick', '#7B2D26', '#2C5F5D', '#E8C547'),
]

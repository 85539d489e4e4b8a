import { toIsoDateString } from '@/helpers/dateTime'
import type { FacilityMenu, MenuItem } from '../types/menuSelector.types'

let count = 0

function product(name: string, priceWithTax: number, details: Partial<MenuItem> = {}) {
  count++
  return { menuItemId: String(7100 + count), name, priceWithTax, description: '', ...details }
}

/** Products of one moment and category, by name and price. */
const serve = (place: Partial<MenuItem>, products: Record<string, number>) =>
  Object.entries(products).map(([name, price]) => product(name, price, place))

const breakfast = (category: string, genericCategory: string) => ({
  mealName: 'Breakfast',
  category,
  genericCategory,
})
const lunch = (category: string, genericCategory: string, subCategory?: string) => ({
  mealName: 'Lunch',
  category,
  genericCategory,
  ...(subCategory && { subCategory }),
})

const restaurantItems = [
  ...serve(breakfast('Hot drinks', 'Coffee'), { Espresso: 1.6, 'Flat white': 2.8 }),
  ...serve(breakfast('Hot drinks', 'Tea'), { 'Fresh mint tea': 2.2 }),
  ...serve(breakfast('From the oven', 'Breakfast'), { Croissant: 1.4, 'Cinnamon roll': 2.1 }),
  ...serve(lunch('Soups', 'Soup'), { 'Roasted tomato soup': 3.9, 'Leek and potato soup': 3.9 }),
  product('Dish of the day', 8.5, {
    ...lunch('Main dishes', 'Dish'),
    description: 'Ask the kitchen what it is today. There is always a variant without meat.',
  }),
  ...serve(lunch('Main dishes', 'Burger', 'Grill'), { 'Chicken burger': 9.2, 'Halloumi burger': 8.9 }),
  ...serve(lunch('Main dishes', 'Pasta', 'Pasta'), { 'Penne with pesto': 7.4, Lasagne: 8.2 }),
  ...serve(lunch('Salads', 'Salad'), { 'Greek salad': 6.3, 'Side salad': 2.9 }),
  ...serve(lunch('Desserts', 'Fruit'), { 'Fruit of the season': 1.2 }),
  ...serve(lunch('Desserts', 'Chocolate'), { 'Chocolate mousse': 3.1 }),
]

const counterItems = [
  ...serve({ category: 'Drinks', genericCategory: 'Coffee' }, { Cappuccino: 2.7, 'Iced latte': 3.4 }),
  ...serve({ category: 'Drinks', genericCategory: 'Drink' }, { 'Orange juice': 2.9, 'Tap water': 0 }),
  ...serve({ category: 'Snacks', genericCategory: 'Sandwich' }, { 'Cheese sandwich': 4.3 }),
  ...serve({ category: 'Snacks', genericCategory: 'Gift card' }, { 'Today’s surprise': 5 }),
]

const menu = (id: string, name: string, facility: number, menuItems: Partial<MenuItem>[]) => ({
  id,
  name,
  facilityId: `7f3a9c10-52de-4b86-9a41-${String(facility).padStart(12, '0')}`,
  date: `${toIsoDateString(new Date())}T00:00:00`,
  menuItems,
})

/** Today's menus of a restaurant and a shop. */
export const menus: (Omit<FacilityMenu, 'menuItems'> & { menuItems: Partial<MenuItem>[] })[] = [
  menu('3329', 'Breakfast and lunch', 1, restaurantItems),
  menu('3330', 'At the counter', 6, counterItems),
]

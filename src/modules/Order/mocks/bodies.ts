/*
 * Builds sample menus for today: a restaurant with breakfast and lunch, and a counter whose items
 * have no moment. Small builders supply the shared fields, so that most products are written as
 * just a name, a price and a description. Everything is built once, when the module loads,
 * including the ids and the date.
 */
import { toIsoDateString } from '@/helpers/dateTime'
import type { FacilityMenu, MenuItem } from '../types/menuSelector.types'

/**
 * Shared by both menus, so that no two products get the same id. Inserting a product shifts the
 * ids of those created after it.
 */
let count = 0

/**
 * Raises the count first, so Espresso, the first product, gets the id 7101 and Flat white 7102.
 * The details are spread last and can therefore replace the empty description.
 */
function product(name: string, priceWithTax: number, details: Partial<MenuItem> = {}) {
  count++
  return { menuItemId: String(7100 + count), name, priceWithTax, description: '', ...details }
}

/** Products of one moment and category, each with its price and description. */
const serve = (place: Partial<MenuItem>, products: Record<string, [price: number, description: string]>) =>
  Object.entries(products).map(([name, [price, description]]) =>
    product(name, price, { ...place, description }),
  )

const breakfast = (category: string, genericCategory: string) => ({
  mealName: 'Breakfast',
  category,
  genericCategory,
})
/**
 * Without a subCategory the key is left out altogether, since spreading undefined adds nothing.
 */
const lunch = (category: string, genericCategory: string, subCategory?: string) => ({
  mealName: 'Lunch',
  category,
  genericCategory,
  ...(subCategory && { subCategory }),
})

/**
 * The calls run from top to bottom, so these 16 products take the ids 7101 to 7116.
 */
const restaurantItems = [
  ...serve(breakfast('Hot drinks', 'Coffee'), {
    Espresso: [1.6, 'Short and strong, from a roastery in town'],
    'Flat white': [2.8, 'Two shots under velvety milk'],
  }),
  ...serve(breakfast('Hot drinks', 'Tea'), { 'Fresh mint tea': [2.2, 'Mint from the rooftop garden'] }),
  ...serve(breakfast('From the oven', 'Breakfast'), {
    Croissant: [1.4, 'Baked this morning, with butter'],
    'Cinnamon roll': [2.1, 'Soft, with a sugar glaze'],
  }),
  ...serve(lunch('Soups', 'Soup'), {
    'Roasted tomato soup': [3.9, 'With basil and croutons'],
    'Leek and potato soup': [3.9, 'With chives and a little cream'],
  }),
  product('Dish of the day', 8.5, {
    ...lunch('Main dishes', 'Dish'),
    description: 'Ask the kitchen what it is today. There is always a variant without meat.',
  }),
  ...serve(lunch('Main dishes', 'Burger', 'Grill'), {
    'Chicken burger': [9.2, 'Crisp chicken, slaw and pickled onion'],
    'Halloumi burger': [8.9, 'Grilled halloumi, peppers and mint sauce'],
  }),
  ...serve(lunch('Main dishes', 'Pasta', 'Pasta'), {
    'Penne with pesto': [7.4, 'Basil, pine nuts and parmesan'],
    Lasagne: [8.2, 'Layers of beef ragout and béchamel'],
  }),
  ...serve(lunch('Salads', 'Salad'), {
    'Greek salad': [6.3, 'Tomato, cucumber, olives and feta'],
    'Side salad': [2.9, 'Leaves, radish and seeds'],
  }),
  ...serve(lunch('Desserts', 'Fruit'), { 'Fruit of the season': [1.2, 'Ask what is ripe today'] }),
  ...serve(lunch('Desserts', 'Chocolate'), { 'Chocolate mousse': [3.1, 'Dark and airy'] }),
]

/**
 * The ids go on here from 7117 to 7122. Tap water has the price 0, which differs from having no
 * price.
 */
const counterItems = [
  ...serve(
    { category: 'Drinks', genericCategory: 'Coffee' },
    { Cappuccino: [2.7, 'With a heart of foam'], 'Iced latte': [3.4, 'Cold milk, coffee and ice'] },
  ),
  ...serve(
    { category: 'Drinks', genericCategory: 'Drink' },
    { 'Orange juice': [2.9, 'Freshly pressed'], 'Tap water': [0, 'Still or sparkling, in your own bottle'] },
  ),
  ...serve(
    { category: 'Snacks', genericCategory: 'Sandwich' },
    { 'Cheese sandwich': [4.3, 'Mature cheddar and chutney on sourdough'] },
  ),
  ...serve(
    { category: 'Snacks', genericCategory: 'Gift card' },
    { 'Today’s surprise': [5, 'Let the team choose for you'] },
  ),
]

/**
 * The facility number is padded to twelve digits, so 6 makes the id end in 000000000006. The date
 * is fixed when the module loads, and does not move on if the app stays open past midnight.
 */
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

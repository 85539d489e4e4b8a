/*
 * Holds the answers of the mock mode: a list of facilities and a menu. Small builders fill in ids
 * and empty fields, so the data names little more than what differs. The dishes share a counter
 * for their ids, so the order of evaluation decides which id a dish gets.
 */
import type { FacilityDataItem } from '@/modules/Facilities/frontDoor'
import type { MenuProduct, MenuSection } from '../api/api.types'

/**
 * The number becomes the end of the id, so it must be a single digit to keep the last group at
 * twelve characters.
 */
const facility = (number: number, details: Partial<FacilityDataItem>): Partial<FacilityDataItem> => ({
  id: `2b8e4f60-9d13-4c7a-8f25-00000000000${number}`,
  facilityType: { id: '555580000', name: 'Food - Non-retail' },
  ...details,
})

/**
 * Opening is at 08:30 for all of these; the days and the closing time vary.
 */
const openFrom8 = (day: string[], closeTime: string) => ({
  name: '',
  day,
  openTime: '08:30',
  closeTime,
  isOpenAllDay: true,
})

/**
 * The facilities differ in what they leave out: the first has an image and a link but no hours,
 * the second has hours without days or times, and the third has contact details, a note and hours
 * whose days are out of order.
 */
export const foodFacilities = {
  facilities: [
    facility(1, {
      title: 'The Orangery',
      images: ['2b8e4f60-9d13-4c7a-8f25-100000000001'],
      externalUrl: 'https://example.com/orangery',
    }),
    facility(2, {
      title: 'Soup Station',
      externalUrl: 'https://example.com/soup-station',
      openingHours: [{ name: 'Winter', day: [], openTime: '', closeTime: '', isOpenAllDay: false }],
    }),
    facility(3, {
      title: 'Garden Kitchen',
      email: 'garden.kitchen@example.com',
      phone: '+33 4 72 55 01 22',
      description:
        'Vegetables from the rooftop garden, bread from our own oven and a changing choice of warm dishes. On sunny days the terrace is open, and whatever is left at two goes into boxes for half the price.',
      menuNote: 'Please tell us about your allergies.',
      openingHours: [
        openFrom8(['Friday', 'Thursday'], '20:30'),
        openFrom8(['Tuesday', 'Saturday', 'Wednesday'], '21:30'),
        openFrom8(['Monday'], '22:30'),
      ],
    }),
  ],
}

let count = 0

/**
 * Pads the counter to twelve digits, so the 21st dish has an id ending in 000000000021. The
 * details come last and override the empty defaults.
 */
function product(name: string, category: string, details: Partial<MenuProduct> = {}): MenuProduct {
  count++
  return {
    id: `6c1a7d52-3e84-4b09-a5f7-${String(count).padStart(12, '0')}`,
    name,
    description: '',
    price: '',
    priceInText: '',
    category,
    ...details,
  }
}

/** `dishes` gives each dish its description. */
const section = (name: string, dishes: Record<string, string>): MenuSection => ({
  name,
  items: Object.entries(dishes).map(([dish, description]) => product(dish, name, { description })),
})

/**
 * Made apart from section(), which sets descriptions alone, because it has a price. It is
 * evaluated before the menus and so gets number 1, although it appears in the second moment.
 */
const stew = product('Lentil stew', 'Main dishes', {
  price: '6.00',
  description: 'With root vegetables and parsley',
})

/**
 * The first moment's nine dishes get the numbers 2 to 10, the soup 11 and the main dishes after
 * the stew 12 to 15. A dish added in between shifts the ids of those behind it.
 */
export const menus = {
  menus: [
    {
      id: 'd40f9b3e-71c5-4a26-b8e0-000000000001',
      name: 'Day menu',
      dayparts: [
        {
          name: 'CRIB',
          sections: [
            section('Sandwiches', {
              'Cheese and pickle': 'Mature cheddar and sweet pickle on rye bread',
              'Roast chicken': 'Cold roast chicken, mustard and lettuce in a bun',
              'Hummus and pepper': 'Grilled pepper, hummus and rocket in flatbread',
            }),
            section('Salads', {
              'Greek salad': 'Tomato, cucumber, olives and feta',
              'Potato salad': 'With gherkins, chives and a light dressing',
              Coleslaw: 'White cabbage, carrot and yoghurt',
            }),
            section('Fruit', {
              Apple: 'From an orchard near by',
              Banana: 'Organic, fair trade',
              Orange: 'Juicy, and easy to peel',
            }),
          ],
        },
        {
          name: 'DINNER',
          sections: [
            section('Soups', {
              'Tomato soup': 'Roasted tomatoes, basil and a little cream',
            }),
            {
              name: 'Main dishes',
              items: [
                stew,
                ...section('Main dishes', {
                  'Baked salmon': 'With dill, lemon and steamed vegetables',
                  'Beef goulash': 'Braised for four hours, with paprika',
                  'Mushroom risotto': 'Wild mushrooms and parmesan',
                  'Chicken burger': 'Crisp chicken, slaw and pickled onion',
                }).items,
              ],
            },
            section('Sides', {
              Rice: 'Steamed basmati',
              'Mashed potatoes': 'With butter and nutmeg',
              'Green beans': 'With garlic and almonds',
              'Side salad': 'Leaves, radish and seeds',
            }),
            section('Desserts', {
              'Apple crumble': 'Warm, with vanilla sauce',
              'Yoghurt with berries': 'Blueberries, raspberries and honey',
            }),
          ],
        },
      ],
    },
  ],
}

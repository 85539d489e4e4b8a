/*
 * Picks the drawing for a product by its category. The table maps category names to components,
 * and the function renders the one it finds, or a general drawing if there is none. Both the tiles
 * in the list and the product's page use it, so a product has the same picture in both places.
 */
import { BowlIllustration } from '@/assets/illustrations/BowlIllustration'
import { BreakfastIllustration } from '@/assets/illustrations/BreakfastIllustration'
import { BurgerIllustration } from '@/assets/illustrations/BurgerIllustration'
import { BurritoIllustration } from '@/assets/illustrations/BurritoIllustration'
import { CaramelIllustration } from '@/assets/illustrations/CaramelIllustration'
import { ChickenIllustration } from '@/assets/illustrations/ChickenIllustration'
import { ChocolateIllustration } from '@/assets/illustrations/ChocolateIllustration'
import { CoffeeIllustration } from '@/assets/illustrations/CoffeeIllustration'
import { CokeIllustration } from '@/assets/illustrations/CokeIllustration'
import { DishIllustration } from '@/assets/illustrations/DishIllustration'
import { DrinkIllustration } from '@/assets/illustrations/DrinkIllustration'
import { EggIllustration } from '@/assets/illustrations/EggIllustration'
import { FriesIllustration } from '@/assets/illustrations/FriesIllustration'
import { FruitsIllustration } from '@/assets/illustrations/FruitsIllustration'
import { KebabIllustration } from '@/assets/illustrations/KebabIllustration'
import { NoodleIllustration } from '@/assets/illustrations/NoodleIllustration'
import { OtherIllustration } from '@/assets/illustrations/OtherIllustration'
import { PastaIllustration } from '@/assets/illustrations/PastaIllustration'
import { PizzaIllustration } from '@/assets/illustrations/PizzaIllustration'
import { QuesadillaIllustration } from '@/assets/illustrations/QuesadillaIllustration'
import { SaladIllustration } from '@/assets/illustrations/SaladIllustration'
import { SandwichIllustration } from '@/assets/illustrations/SandwichIllustration'
import { SnacksIllustration } from '@/assets/illustrations/SnacksIllustration'
import { SoupIllustration } from '@/assets/illustrations/SoupIllustration'
import { TeaIllustration } from '@/assets/illustrations/TeaIllustration'
import { TurkeyIllustration } from '@/assets/illustrations/TurkeyIllustration'
import { VegetableIllustration } from '@/assets/illustrations/VegetableIllustration'
import { WrapIllustration } from '@/assets/illustrations/WrapIllustration'

/**
 * The keys have to match the category exactly, including case and number: "Fruit" and "Eggs" are
 * found, while "Fruits", "Egg" and "tea" get the general drawing. A key may differ from its
 * component's name, as "Fruit" does from `FruitsIllustration`. The values are the components
 * themselves, not rendered elements, so nothing is drawn until one is picked. The order of the
 * entries doesn't matter.
 */
const ILLUSTRATIONS = new Map([
  ['Coffee', CoffeeIllustration],
  ['Burger', BurgerIllustration],
  ['Pizza', PizzaIllustration],
  ['Kebab', KebabIllustration],
  ['Pasta', PastaIllustration],
  ['Sandwich', SandwichIllustration],
  ['Noodle', NoodleIllustration],
  ['Soup', SoupIllustration],
  ['Drink', DrinkIllustration],
  ['Vegetable', VegetableIllustration],
  ['Fruit', FruitsIllustration],
  ['Salad', SaladIllustration],
  ['Snacks', SnacksIllustration],
  ['Chicken', ChickenIllustration],
  ['Breakfast', BreakfastIllustration],
  ['Fries', FriesIllustration],
  ['Wrap', WrapIllustration],
  ['Bowl', BowlIllustration],
  ['Chocolate', ChocolateIllustration],
  ['Quesadilla', QuesadillaIllustration],
  ['Caramel', CaramelIllustration],
  ['Eggs', EggIllustration],
  ['Turkey', TurkeyIllustration],
  ['Burrito', BurritoIllustration],
  ['Tea', TeaIllustration],
  ['Dish', DishIllustration],
  ['Coke', CokeIllustration],
])

/** `genericCategory` is the server's name for the kind of product, such as "Tea". */
export function getProductIllustration(genericCategory: string | undefined) {
  // Both a missing category and one that the table doesn't know end in `OtherIllustration`, so
  // callers get a drawing in any case. The capital letter of the variable is needed: JSX would
  // take a lowercase name for an HTML tag.
  const Illustration = ILLUSTRATIONS.get(genericCategory ?? '') ?? OtherIllustration
  // The drawing is hidden from screen readers, as it only decorates; the product's name has to be
  // given as text by the caller.
  return <Illustration aria-hidden />
}

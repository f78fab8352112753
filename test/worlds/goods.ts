import type { Good } from "../../src/config/ids/Good";
import { GoodProxy } from "../../src/model/good/GoodProxy";

/** How many of a good the lord has. */
export const own = (id: Good): number => GoodProxy.instance.getNum(id);
export const give = (id: Good, amount: number): void => GoodProxy.instance.addItem(id, amount, false);

import { BATTLE } from "./battle";
import { BUTTONS } from "./buttons";
import { CELLS } from "./cells";
import { FLAGS } from "./flags";
import { FRAMES } from "./frames";
import { MARKS } from "./marks";
import type { Pictures } from "./picture";
import { SCREENS } from "./screens";
import { WORDS } from "./words";

/** Every picture of the interface by its resource key. */
export const PICTURES: Pictures = { ...FRAMES, ...BUTTONS, ...CELLS, ...BATTLE, ...MARKS, ...FLAGS, ...WORDS, ...SCREENS };

import type { Pictures } from "../interface/picture";
import { BIRD_PICTURES } from "./birds";
import { DUNGEONS } from "./dungeons";
import { FIELD_PICTURES } from "./fields";
import { GUILD } from "./guild";
import { ISLANDS } from "./islands";
import { MAPS } from "./maps";
import { PIECES } from "./pieces";
import { TITLE } from "./title";
import { TOWN_PICTURES } from "./town";

/** Every scene and building, by its resource key. */
export const SCENES: Pictures = {
    TITLE_BG_jpg: TITLE,
    ...TOWN_PICTURES,
    ...FIELD_PICTURES,
    ...PIECES,
    ...MAPS,
    ...DUNGEONS,
    ...BIRD_PICTURES,
    ...ISLANDS,
    ...GUILD,
};

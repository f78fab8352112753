import { texts } from "../../core/texts";

/** Texts of energy and gold. */
export const AssetText = texts({
    NEXT_ENERGY: 159,
    ENERGY_FULL: 181,
    ENERGY_FILLED: 260,
    FILL_PRICE: 430,
    SHAKES_LEFT: 629,
    NO_SHAKES_LEFT: 630,
    GOLD_TENFOLD: 631,
    GOLD_FOURFOLD: 632,
    GOLD_DOUBLE: 633,
    GOLD_PLAIN: 634,
    SHAKE_PRICE: 635,
});

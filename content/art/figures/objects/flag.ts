import { oval, path, solid } from "../draw/svg";
import { WOOD } from "../people/look";

/** A flag on its pole, waving to the right. */
export const flag = (x: number, y: number, colour: string, wave: number): string =>
    solid(path`M${x - 2} ${y}V${y - 54}H${x + 2}V${y}Z`, WOOD, "side") +
    solid(
        path`M${x + 2} ${y - 52}C${x + 14} ${y - 58 - wave} ${x + 24} ${y - 46 + wave} ${x + 38} ${y - 52}L${x + 34} ${y - 39 + wave}L${x + 38} ${y - 26}C${x + 24} ${y - 20 + wave} ${x + 14} ${y - 32 - wave} ${x + 2} ${y - 26}Z`,
        colour,
        "side",
    ) +
    solid(oval(x, y - 56, 4), "#f2c14a", "ball", 1.6);

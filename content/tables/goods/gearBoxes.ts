/*
 * Derives two goods from each entry of TIERS, a box of gear and a cart of materials, so a new tier
 * brings both. The tier's index, counted from 0, picks ids and contents, while its level appears
 * only in the texts.
 */
import { surprises } from "../boxes";
import { draws } from "../cells";
import { gearOf, TIERS } from "../gear";
import { gearBox, gearMaterial, materialCart } from "../goodIds";

const PARTS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

/**
 * Every piece of the tier has weight 1, so all are equally likely.
 */
const boxes = TIERS.map(({ level, quality }, tier) => ({
    id: gearBox(tier),
    name: `${level}级装备箱`,
    quality,
    draws: 1,
    from: draws(...gearOf(tier).map((id): [number, number, number] => [1, id, 1])),
    gain: tier < 3 ? "大关卡、悬赏" : "大关卡、工坊",
    des: `随便开出一件${level}级装备，合不合身看运气。`,
}));

/** Boxes of materials; not all parts are of use before the realm. */
const carts = TIERS.map(({ level, quality }, tier) => ({
    id: materialCart(tier),
    name: `${level}级材料车`,
    quality,
    draws: 3,
    from: draws(...PARTS.map((part): [number, number, number, number] => [1, gearMaterial(tier, part), 2, 4])),
    gain: tier < 6 ? "雪花台等地大关卡" : "电视台的星星宝箱",
    des: `翻一翻，有三样打${level}级装备的料。`,
}));

export const { good, drop } = surprises([...boxes, ...carts]);

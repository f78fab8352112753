/*
 * Turns the list of hero groups into table rows as the module loads. A group supplies its name,
 * attribute number and hero ids, while the row's id comes from its place in the list and the size
 * of the bonus from the number of heroes.
 */
import type { KarmaInforVORow } from "../../../src/config/hero/KarmaInforVO";

const HEALTH = 3;
const ATTACK = 4;
const ARMOUR = 5;
const CALM = 6;

/** Heroes with a common story; owning them all raises an attribute by 1.5 percent for each member. */
const BONDS: [name: string, attribute: number, heroes: number[]][] = [
    ["桃园结义", HEALTH, [614, 601, 602]],
    ["五虎上将", ATTACK, [601, 602, 607, 608, 609]],
    ["卧龙凤雏", ATTACK, [603, 508]],
    ["隆中夫妻", CALM, [603, 513]],
    ["总角之交", ATTACK, [606, 612]],
    ["孙家兄妹", HEALTH, [612, 615, 510]],
    ["曲有误", CALM, [606, 412]],
    ["虎卫双雄", ARMOUR, [604, 501, 502]],
    ["曹营酒局", CALM, [506, 509]],
    ["凤仪亭", HEALTH, [605, 611]],
    ["曹家班底", ARMOUR, [503, 405, 402]],
    ["西凉兄弟", ATTACK, [608, 406]],
    ["南中夫妻", HEALTH, [411, 407]],
    ["走马荐贤", CALM, [409, 614, 603]],
    ["北伐残阳", ATTACK, [603, 512, 511]],
    ["空城知音", CALM, [603, 610]],
    ["赤壁点火", ATTACK, [606, 403, 508]],
    ["神亭酣战", ARMOUR, [612, 505]],
    ["江上弟兄", HEALTH, [504, 505, 507]],
    ["黄巾旧部", ATTACK, [616, 401, 413]],
    ["二爷跟班", HEALTH, [601, 401, 413]],
    ["白门楼", ARMOUR, [605, 410, 613]],
    ["刮骨疗毒", HEALTH, [514, 601]],
    ["文姬归汉", CALM, [408, 604]],
    ["老将不老", ARMOUR, [609, 403, 413]],
    ["巾帼英雄", HEALTH, [510, 611, 407, 412, 513]],
    ["合肥噩梦", ARMOUR, [613, 615]],
    ["五子良将", ARMOUR, [613, 404]],
];

const TOKENS = 10;

/**
 * The first bond becomes id 1 with att "3&4.5&1", as three heroes give 1.5 * 3, and hero_list
 * "614&10|601&10|602&10". Insert a bond anywhere but at the end and the ids of those behind it
 * shift.
 */
export const hero_karma: KarmaInforVORow[] = BONDS.map(([name, attribute, heroes], index) => ({
    id: index + 1,
    name,
    att: `${attribute}&${1.5 * heroes.length}&1`,
    hero_list: heroes.map(id => `${id}&${TOKENS}`).join("|"),
}));

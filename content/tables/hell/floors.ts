import type { Tables } from "../../../src/config/Tables";
import { BASE, byLevel, goods } from "../cells";
import { hellLevel, round } from "../curves";
import { enemy, hellGround } from "../enemies";
import { FIELDS, type Field } from "../fields";
import { roleNamed } from "../people";
import { experience, jars } from "../stages";
import { talk } from "../talk";

export const FLOORS = 120;

/** The boss of every fifth floor, with his lines. */
const KEEPERS: Record<number, [name: string, ...lines: string[]]> = {
    5: ["邢道荣", "邢道荣：我乃零陵上将军邢道荣！", "廖化：上将军怎么在这儿看门？", "邢道荣：等我报完名号再告诉你！"],
    10: ["判官", "判官：公文写的关门，我抄成了关人。", "主公：那改回来啊！", "判官：改字要盖章，章在最底下一层。"],
    15: ["华雄", "华雄：这层没酒，我火气很大！", "廖化：热茶行吗？"],
    20: ["炎魔", "炎魔：谁在我头上架了口锅？", "廖化：包子刚上汽，您别动。"],
    25: ["颜良", "颜良：看见穿绿袍的没有？我好绕着走。", "廖化：二爷今天在别的层。"],
    30: ["阎罗", "阎罗：谁敲门？本王刚要下班。", "主公：来盖个章，把人放了。", "阎罗：章锁在底下。先打一架，提提神。"],
    35: ["张宝", "张宝：雷公表哥请假，今天我替班！", "廖化：您上回劈的是自己。"],
    40: ["判官", "判官：出师要有表。你的出师表呢？", "主公：那不是填的表！", "判官：有格子的，都算表。"],
    45: ["月妖", "月妖：月亮归我管，看一眼一文钱。", "廖化：那我闭着眼打。"],
    50: ["董卓", "董卓：这层归孤，下层也归孤！", "主公：楼道的灯你也修一下。"],
    55: ["文丑", "文丑：路上那些锅，还能捡吗？", "廖化：能，先打完。"],
    60: ["阎罗", "阎罗：又是你。加班的钱谁出？", "主公：把人放了，就不用加班。", "阎罗：有道理。打完再说。"],
    65: ["沙摩柯", "沙摩柯：这层回声好，扔起来更响！", "廖化：主公，捂耳朵。"],
    70: ["炎魔", "炎魔：包子皮还粘在我头上！", "廖化：那是给您留的。"],
    75: ["月妖", "月妖：说好，我只咬十口。", "廖化：咬谁？", "月妖：咬到谁算谁。"],
    80: ["左慈", "左慈：你抓的那些羊里，有一只是我。", "主公：叫一声听听？", "左慈：咩。"],
    85: ["庞德", "庞德：棺材放这儿了，谁累了谁先躺。", "廖化：我先看看锅还在不在。"],
    90: ["阎罗", "阎罗：第三回了。本王的茶又凉了。", "主公：章呢？", "阎罗：还有三十层，自己走。"],
    95: ["于吉", "于吉：这层我熟，以前住过。", "廖化：怎么搬走了？", "于吉：楼上打呼噜。"],
    100: ["判官", "判官：第一百层。表也攒够一百张了。", "廖化：正好，垫包子。"],
    105: ["夜叉", "夜叉：我先请你们飘，再请你们摔。", "廖化：光飘不摔行吗？"],
    110: ["炎魔", "炎魔：这回我戴了锅盖！", "廖化：正好，饭能焖熟了。"],
    115: ["判官", "判官：还剩五层。大王在擦那枚章。", "廖化：一百二十层，我数着呢。"],
    120: ["阎罗", "阎罗：最后一架。打完盖章，全城回家。", "主公：那您呢？", "阎罗：本王放假。来！"],
};

const WELCOME = ["判官：姓名？来意？", "主公：看电视。", "判官：殿试。考生一名，进去吧。"];

/** Units at the places 0 to 8 of the formation. Crowds that well-aimed skills can clear, but which win if the player does nothing. */
const FORMATIONS = [
    "骷髅兵 12, 重盾 6, 骷髅兵 12, 骷髅弓手 8, 牛头 2, 骷髅弓手 8",
    "青面小鬼 16, 骷髅兵 20, 青面小鬼 16, 无常 10, 牛头 2, 无常 10",
    "重盾 8, 骷髅兵 18, 重盾 8, 骷髅弓手 10, 孟婆 6, 骷髅弓手 10",
    "青面小鬼 17, 青面小鬼 17, 青面小鬼 17, 骷髅弓手 11, 牛头 2, 无常 9",
];
/** The formation of floors with a boss. */
const GUARDS = "骷髅兵 11, 重盾 7, 骷髅兵 11, 骷髅弓手 7, , 骷髅弓手 7";
/** Factors on the health and attack of these units. */
const CROWD = { health: 0.235, attack: 1.11 };

/** Formations of the first floors, with fewer and weaker enemies, as players still learn. */
const LESSONS = [
    "骷髅兵 6, , 骷髅兵 6",
    "骷髅兵 8, , 骷髅兵 8, 骷髅兵 7, 牛头 1",
    "骷髅兵 9, , 骷髅兵 9, 骷髅弓手 5, , 骷髅弓手 5",
    "青面小鬼 8, 重盾 6, 青面小鬼 8, 骷髅弓手 8, , 骷髅弓手 8",
    "骷髅兵 8, 重盾 4, 骷髅兵 8, 骷髅弓手 5, , 骷髅弓手 5",
];
const EASE = [
    0.17, 0.22, 0.36, 0.52, 0.52, 0.8, 0.76, 0.73, 0.7, 0.66, 0.62, 0.59, 0.57, 0.58, 0.59, 0.6, 0.63, 0.65, 0.68, 0.71, 0.75, 0.79, 0.83,
    0.86, 0.88, 0.9, 0.92, 0.94, 0.96, 0.98,
];

/** A boss in the middle of the formation; his factors are relative to a mission's boss. */
interface Leader {
    name: string;
    health: number;
    attack: number;
}
const MIDDLE = 4;

/** The floor that unlocks the training of heroes. Until then they get little experience, so that the first jars are needed. */
const FEEDING = 2;

/** Leaders of the floors between two bosses, each with a skill that the player has to react to. */
const DEPUTIES = ["李傕", "纪灵", "张梁", "祢衡", "袁绍", "娄圭", "张鲁", "李儒"];

/** Factors on the attack of bosses whose skill alone would kill the front rows. */
const FIERCE: Record<string, number> = { 颜良: 0.6, 袁绍: 0.5, 华雄: 0.75, 张梁: 0.8, 娄圭: 0.3, 于吉: 0.7, 炎魔: 0.6, 张鲁: 0.6 };

function leaderOf(floor: number): Leader | null {
    if (KEEPERS[floor]) {
        const [name] = KEEPERS[floor];
        return floor <= LESSONS.length ? { name, health: 0.57, attack: 1 } : { name, health: 0.3, attack: 1.2 * (FIERCE[name] ?? 1) };
    }
    if (floor < LESSONS.length || floor % 5 !== 3) return null;
    const name = DEPUTIES[Math.floor(floor / 5) % DEPUTIES.length];
    return { name, health: 0.25, attack: 0.85 * (FIERCE[name] ?? 1) };
}

const fieldOf = (floor: number): Field => (floor <= 40 ? "towerHall" : floor <= 80 ? "towerFire" : "towerDepth");

function fight(floor: number): { att_list: string; layout_list: string } {
    const level = hellLevel(floor);
    const ease = EASE[floor - 1] ?? 1;
    const ground = { health: hellGround(level).health * ease, attack: hellGround(level).attack * ease };
    const lesson = LESSONS[floor - 1];
    const leader = leaderOf(floor);
    const formation = lesson ?? (leader ? GUARDS : FORMATIONS[floor % FORMATIONS.length]);
    const people = formation.split(",").flatMap((squad, place) => {
        const [name, amount] = squad.trim().split(" ");
        return name && !(leader && place === MIDDLE) ? [{ place, role: roleNamed(name), amount }] : [];
    });
    const records = [...new Set(people.map(({ role }) => role))].map(role => enemy(role, level, { ground, ...(lesson ? {} : CROWD) }));
    if (leader) {
        const role = roleNamed(leader.name);
        people.push({ place: MIDDLE, role, amount: "1" });
        records.unshift(enemy(role, level, { kind: "boss", ground, health: leader.health, attack: leader.attack }));
    }
    return { att_list: records.join(";"), layout_list: people.map(({ place, role, amount }) => `${place}&${role}&${amount}`).join(";") };
}

/** The floor that opens the pets: instead of orders it brings what the first one eats. */
const PETS = 20;

function prize(floor: number): string {
    const level = hellLevel(floor);
    const gold = round(150 * level);
    const orders = 3 + Math.floor(floor / 4);
    if (floor === PETS) return goods("INGOT", 20, "GOLD", gold, "FISH", 40);
    if (floor % 5 === 0) return goods("INGOT", 20, "GOLD", gold, "TRAIN_ORDER", 2 * orders);
    return floor % 2 ? goods("GOLD", gold, ...jars(150 * level)) : goods("GOLD", gold, "TRAIN_ORDER", orders);
}

const linesOf = (floor: number): string[] => (floor === 1 ? WELCOME : (KEEPERS[floor]?.slice(1) ?? []));
const spoken = byLevel(FLOORS, floor => floor).filter(floor => linesOf(floor).length);

export const dialog = spoken.map(floor => talk(BASE.hell + floor, linesOf(floor)));
export const reward = byLevel(FLOORS, floor => ({ id: BASE.hell + floor, list: prize(floor) }));

export const hell: Tables["hell"] = [
    ...byLevel(FLOORS, floor => ({
        id: floor,
        dialog: spoken.includes(floor) ? BASE.hell + floor : 0,
        bg: FIELDS[fieldOf(floor)],
        open: 1,
        exp_list: experience(hellLevel(floor), 200, floor <= FEEDING ? 50 : 370),
        reward: BASE.hell + floor,
        ...fight(floor),
    })),
    { id: FLOORS + 1, bg: FIELDS.towerDepth, open: 0, reward: BASE.hell + FLOORS },
];

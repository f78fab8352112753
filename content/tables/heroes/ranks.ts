import type { OfficeInforVORow } from "../../../src/config/hero/OfficeInforVO";
import type { ViscusInforVORow } from "../../../src/config/hero/ViscusInforVO";
import { byLevel, goods } from "../cells";
import { power } from "../curves";
import { MAINS } from "../gear";

/** Names of the offices from low to high, for heroes of power, agility and wit. */
const OFFICES = [
    ["伍长", "什长", "百夫长", "都尉", "校尉", "中郎将", "偏将军", "征东将军", "车骑将军", "大将军"],
    ["斥候", "哨长", "骑都尉", "射声校尉", "越骑校尉", "虎贲中郎", "游击将军", "征西将军", "卫将军", "骠骑将军"],
    ["书佐", "主簿", "功曹", "长史", "别驾", "侍中", "尚书", "太常", "司徒", "丞相"],
];

/** The battle rating that each office asks for. */
const RATINGS = [15000, 22000, 30000, 42000, 58000, 80000, 110000, 160000, 230000, 330000];

export const hero_office: OfficeInforVORow[] = OFFICES.flatMap((names, main) =>
    names.map((name, index) => {
        const level = index + 1;
        return {
            main,
            level,
            name,
            need_br: RATINGS[index],
            need_list: goods("OFFICE_SEAL", 4 * level, "GOLD", 4000 * level * level),
            att_list: `3&${2 * level}&1|4&${2 * level}&1`,
        };
    }),
);

/** Attributes that the stages of the inner force raise in turn, as shares of the power of their level. */
const TRAINS = [
    { attribute: 4, share: 0.05 },
    { attribute: 3, share: 0.6 },
    { attribute: 5, share: 0.11 },
    { attribute: 6, share: 0.11 },
];

const BREATH = [10, 7, 11];
const STAGES = 30;

/** Every fifth stage raises the speciality of the main attribute: critical hits, dodging or magical critical hits. */
function trained(main: number, stage: number, level: number): string {
    if (stage % 5 === 0) return `${BREATH[main]}&2`;
    const { attribute, share } = TRAINS[(stage + main) % TRAINS.length];
    return `${attribute}&${Math.round(share * power(level))}`;
}

export const hero_viscus: ViscusInforVORow[] = MAINS.flatMap((_, main) =>
    byLevel(STAGES, stage => {
        const level = 15 + 5 * (stage - 1);
        return {
            id: 100 * main + stage,
            main,
            need_level: level,
            need_list: goods("QI_PILL", 3 + 2 * stage, "GOLD", 300 * stage * stage),
            att: trained(main, stage, level),
        };
    }),
);

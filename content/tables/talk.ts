import type { DialogInforVORow } from "../../src/config/DialogInforVO";
import { isUnit, roleNamed } from "./people";

/** Portraits of townspeople: one of their own, or that of a unit. */
const TOWNSPEOPLE: Record<string, string> = {
    杜三娘: "NPC100",
    乔里正: "NPC101",
    管半仙: "NPC102",
    左鸟叔: "NPC103",
    摸金老丘: "NPC104",
    糜掌柜: "NPC200",
    蒲铁匠: "NPC201",
    裴镖头: "NPC202",
    欧冶婆婆: "NPC203",
    王师傅: "NPC204",
    绣娘: "舞姬",
    老管家: "运粮官",
    小铁匠: "工匠",
    老石: "矿工",
    酱坛掌柜: "投石兵",
    老教头: "盾兵",
    金刚师父: "降魔金刚",
    贴榜的: "哨兵",
    画师: "曹营术士",
    记榜先生: "祭酒",
    下战书的: "骑兵",
    旗手: "校刀手",
    驯兽少年: "吹箭手",
    地图贩子: "樵夫",
    点将官: "陷阵兵",
    老儒生: "道士",
    老船长: "水兵",
    猎户: "弓兵",
    炼丹童子: "军医",
    镜中人: "主公",
    改行的贼: "抢粮贼",
};

const OURS = ["主公", "廖化"];

/** A dialogue, each line written as "who：what". */
export function talk(id: number, lines: string[]): DialogInforVORow {
    const spoken = lines.map(line => {
        const end = line.indexOf("：");
        return { who: line.slice(0, end), what: line.slice(end + 1) };
    });
    const present = [...new Set(spoken.map(({ who }) => who))];
    const list = spoken.map(({ who, what }) => [portrait(who), who, standsLeft(who, present) ? 1 : 0, what].join("&")).join("H");
    return { id, list };
}

/** Names without a portrait get the one of the unknown speaker. */
function portrait(who: string): string {
    const looks = TOWNSPEOPLE[who] ?? who;
    if (looks.startsWith("NPC")) return looks;
    return isUnit(looks) ? `ROLE_ICON${roleNamed(looks)}` : "SECRET";
}

/** Friends are on the left, others on the right. Among friends only 主公 is left, among others the first speaker is right. */
function standsLeft(who: string, present: string[]): boolean {
    const guests = present.filter(one => !OURS.includes(one));
    if (present.length === 1) return true;
    if (!guests.length) return who === "主公";
    if (guests.length === present.length) return who !== present[0];
    return OURS.includes(who);
}

/** Dialogues by id, counted from a base. */
export function talks(all: Record<number, string[]>, base = 0): DialogInforVORow[] {
    return Object.entries(all).map(([id, lines]) => talk(base + Number(id), lines));
}

import { TxtUtils } from "../core/utils/TxtUtils";

export interface LangRow {
    id: number;
    /** "<br>" breaks the line; ###0, ###1, ... take values; the ids of lists join their entries by "&". */
    content: string;
}

/** The ids whose text is a list, and the list's name. */
const LISTS = new Map<number, string>([
    [102, "BODY_NAME"],
    [103, "TIPS"],
    [104, "UNIT_NAME"],
    [105, "ATT_NAME"],
    [109, "BATTLE_HERO_STATUS"],
    [120, "ORDER_TARET_NAME"],
    [124, "RARE_NAME"],
    [164, "DIALOG_HIRE"],
    [165, "DIALOG_FIRE"],
    [207, "BIRD_ATT_NAME"],
    [212, "BIRD_QUALITY_NAME"],
    [216, "BIRD_TRICK"],
    [223, "HURT_TYPE"],
    [226, "RANGE_TYPE"],
    [279, "DIALOG_EMPLOY"],
    [283, "DIALOG_EQUIP"],
    [287, "EQUIP_QUALITY_NAME"],
    [311, "DIALOG_CAPTURE_FREE"],
    [327, "ESCORT_NAME"],
    [328, "ESCORT_OK_TIP"],
    [329, "ESCORT_LOST_TIP"],
    [331, "ESCORT_LEVEL_NAME"],
    [412, "LABEL_HONOR"],
    [461, "DUEL_ARMY_TYPE"],
    [466, "DUEL_WIN_TITLE"],
    [569, "UNION_LEVEL_NAME"],
    [606, "PET_QUALITY_NAME"],
    [607, "PET_NATURE_NAME"],
    [608, "PET_FLAIR_NAME"],
    [726, "HERO_MAIN_LABEL"],
    [774, "EQUIP_SORT_TYPE"],
]);

/** The lists of what captives say: to a bribe, to advice. */
const CAPTURE_LISTS = new Map<number, [name: "DIALOG_CAPTURE_OK" | "DIALOG_CAPTURE_FAIL", index: number]>([
    [306, ["DIALOG_CAPTURE_OK", 0]],
    [307, ["DIALOG_CAPTURE_FAIL", 0]],
    [308, ["DIALOG_CAPTURE_OK", 1]],
    [309, ["DIALOG_CAPTURE_FAIL", 1]],
]);

/** The texts that players read, by number, and lists of names and lines. */
export class Lang {
    /** by equipment slot */
    static BODY_NAME: string[] = [];
    /** loading tips, see TipWord */
    static TIPS: string[] = [];
    static UNIT_NAME: string[] = [];
    static ATT_NAME: string[] = [];
    static BATTLE_HERO_STATUS: string[] = [];
    static ORDER_TARET_NAME: string[] = [];
    static RARE_NAME: string[] = [];
    static DIALOG_HIRE: string[] = [];
    static DIALOG_FIRE: string[] = [];
    static BIRD_ATT_NAME: string[] = [];
    static BIRD_QUALITY_NAME: string[] = [];
    static BIRD_TRICK: string[] = [];
    static HURT_TYPE: string[] = [];
    static RANGE_TYPE: string[] = [];
    static DIALOG_EMPLOY: string[] = [];
    static DIALOG_EQUIP: string[] = [];
    static EQUIP_QUALITY_NAME: string[] = [];
    static DIALOG_CAPTURE_FREE: string[] = [];
    /** by the escort's icon - 1 */
    static ESCORT_NAME: string[] = [];
    static ESCORT_OK_TIP: string[] = [];
    static ESCORT_LOST_TIP: string[] = [];
    static ESCORT_LEVEL_NAME: string[] = [];
    /** by tab - 1 */
    static LABEL_HONOR: string[] = [];
    static DUEL_ARMY_TYPE: string[] = [];
    /** by tenths of the result */
    static DUEL_WIN_TITLE: string[] = [];
    /** by level - 1 */
    static UNION_LEVEL_NAME: string[] = [];
    static PET_QUALITY_NAME: string[] = [];
    static PET_NATURE_NAME: string[] = [];
    static PET_FLAIR_NAME: string[] = [];
    static HERO_MAIN_LABEL: string[] = [];
    static EQUIP_SORT_TYPE: string[] = [];
    static DIALOG_CAPTURE_OK: string[][] = [];
    static DIALOG_CAPTURE_FAIL: string[][] = [];

    private static readonly texts = new Map<number, string>();

    static save(rows: readonly LangRow[]): void {
        Lang.texts.clear();
        for (const { id, content } of rows) {
            const text = content.replaceAll("<br>", "\n");
            const list = LISTS.get(id);
            const capture = CAPTURE_LISTS.get(id);
            if (list) Object.assign(Lang, { [list]: text.split("&") });
            else if (capture) Lang[capture[0]][capture[1]] = text.split("&");
            else if (!Lang.texts.has(id)) Lang.texts.set(id, text);
        }
    }

    /** The text with the values in its places, coloured when a colour is given; "" for an unknown id. */
    static load(id: number, color: string | null = null, ...values: (string | number)[]): string {
        return TxtUtils.replace(Lang.getContent(id), color, values);
    }

    static getContent(id: number): string {
        return Lang.texts.get(Number(id)) ?? "";
    }
}

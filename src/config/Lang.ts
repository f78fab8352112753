import type { TextID } from "../core/texts";
import { TxtUtils } from "../core/utils/TxtUtils";
import type { Ink } from "../engine/inks";
import { ListText } from "./ListText";

export interface LangRow {
    id: number;
    /** "<br>" breaks the line; ###0, ###1, ... take values; the ids of lists join their entries by "&". */
    content: string;
}

/** What captives answer, by the list and its index there: 0 to a bribe, 1 to advice. */
const CAPTURE_LISTS = new Map<number, [name: "DIALOG_CAPTURE_OK" | "DIALOG_CAPTURE_FAIL", index: number]>([
    [ListText.CAPTURE_GIFT_OK, ["DIALOG_CAPTURE_OK", 0]],
    [ListText.CAPTURE_GIFT_FAIL, ["DIALOG_CAPTURE_FAIL", 0]],
    [ListText.CAPTURE_ADVICE_OK, ["DIALOG_CAPTURE_OK", 1]],
    [ListText.CAPTURE_ADVICE_FAIL, ["DIALOG_CAPTURE_FAIL", 1]],
]);

/** The other lists, by the names of their fields. */
const LISTS = new Map<number, string>(Object.entries(ListText).map(([name, id]) => [id, name]));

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
            if (capture) Lang[capture[0]][capture[1]] = text.split("&");
            else if (list) Object.assign(Lang, { [list]: text.split("&") });
            else if (!Lang.texts.has(id)) Lang.texts.set(id, text);
        }
    }

    /** The text with its placeholders replaced by the values, coloured when a colour is given; "" for an unknown id. */
    static load(id: TextID, color: Ink | null = null, ...values: (string | number)[]): string {
        return TxtUtils.replace(Lang.getContent(id), color, values);
    }

    static getContent(id: TextID): string {
        return Lang.texts.get(Number(id)) ?? "";
    }
}

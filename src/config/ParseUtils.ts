/*
 * Turns text cells of the configuration into typed objects by splitting at the outermost separator
 * first and handing every piece to the parser of the next layer down. Nothing is kept between
 * calls. An empty text still yields one record, since splitting "" gives one empty piece.
 */
import type { snum } from "../core/snum";
import { ArrayUtils } from "../core/utils/ArrayUtils";
import { NeedVO } from "../model/good/NeedVO";
import { RewardVO } from "../model/good/RewardVO";
import { ArgData } from "./ArgData";
import { AttData } from "./AttData";
import { DialogData } from "./DialogData";
import { GatherData } from "./GatherData";
import { WaveData } from "./WaveData";

/** Reads the layouts of text cells: "&" joins fields, "|" records, ";" groups, "H" the lines of a dialogue. */
export class ParseUtils {
    static newOneNeed(text: string): NeedVO {
        const [id, amount] = ArrayUtils.stringToNumArr(text);
        // "12&3" needs 3 of id 12, while "12" alone leaves the amount undefined and so needs 0.
        return new NeedVO(id, amount ?? 0);
    }

    static newGroupNeed(text: string): NeedVO[] {
        // Passing the method unbound works because it never uses "this"; map also hands over the
        // index, so a second parameter there would receive it.
        return text.split("|").map(ParseUtils.newOneNeed);
    }

    static new2DNeed(text: string): NeedVO[][] {
        return text.split(";").map(ParseUtils.newGroupNeed);
    }

    /** The entries belong to the configuration: a piece of equipment is rolled only when granted. */
    static newOneReward(text: string): RewardVO {
        const [id, amount] = ArrayUtils.stringToNumArr(text);
        return new RewardVO(id, amount ?? 0, true);
    }

    static newGroupReward(text: string): RewardVO[] {
        return text.split("|").map(ParseUtils.newOneReward);
    }

    static newBaseEquip(text: string): snum[][] {
        const groups = text.split(";");
        // The result has three lists whatever the text holds; a fourth group is dropped.
        return [0, 1, 2].map(index => ArrayUtils.stringToSnumArr(groups[index]));
    }

    static newArg(text: string): ArgData[] {
        return text.split(";").map(record => new ArgData(record));
    }

    static newWave(text: string): WaveData[] {
        return text.split(";").map(wave => new WaveData(wave));
    }

    static newGather(text: string): GatherData[] {
        return text.split("|").map(record => {
            const [id, amount] = ArrayUtils.stringToNumArr(record);
            // Unlike needs and rewards, a missing amount is passed on as undefined, not 0.
            return new GatherData(id, amount);
        });
    }

    static newDialog(text: string): DialogData[] {
        return text.split("H").map(line => new DialogData(line));
    }

    static newAttData(text: string): AttData[] {
        return text.split("|").map(record => new AttData(record));
    }
}

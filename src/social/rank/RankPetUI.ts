/*
 * Binds the common leaderboard view to the pet board and adds a help button with a tip.
 */
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import type { Image } from "../../engine/Image";
import { StringTip } from "../../ui/tips/StringTip";
import { ARankUI } from "./ARankUI";
import { RankPetItem } from "./RankPetItem";
import { RankText } from "./RankText";

export class RankPetUI extends ARankUI {
    declare readonly btnHelp: Image;

    constructor() {
        super("RANK_PET_UI", RankPetItem, Counter.PET_RANK_REWARD, RankText.MY_PET_RANK);
        // Has to follow super, which creates the button; the text is loaded once, here.
        StringTip.create(this.btnHelp, Lang.load(RankText.PET_HELP));
    }
}

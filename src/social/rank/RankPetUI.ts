import { Lang } from "../../config/Lang";
import type { Image } from "../../engine/Image";
import { StringTip } from "../../ui/tips/StringTip";
import { ARankUI } from "./ARankUI";
import { RankPetItem } from "./RankPetItem";

export class RankPetUI extends ARankUI {
    declare readonly btnHelp: Image;

    constructor() {
        super("RANK_PET_UI", RankPetItem, 46, 772);
        StringTip.create(this.btnHelp, Lang.load(771));
    }
}

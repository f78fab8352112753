/*
 * Draws the arena's lobby from BirdPkProxy: the ladder, the player's standing, the reward box and
 * the banned birds. The bans have their own method because their list can arrive later than the
 * rest, when BirdPkPanel requests it for a search.
 */
import { Lang } from "../../config/Lang";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { BirdPkProxy } from "../../model/bird/BirdPkProxy";
import { BirdProxy } from "../../model/bird/BirdProxy";
import { RankProxy } from "../../net/req/rank/RankProxy";
import { ALadderUI } from "../segment/ALadderUI";
import { BirdPkRankItem } from "./BirdPkRankItem";
import { BirdPkText } from "./BirdPkText";

/** The ladder of the month and one's own place on it. */
export class BirdPkUI extends ALadderUI {
    declare readonly btnGetRank: Image;
    declare readonly btnBag: Image;
    declare readonly imgDotRank: Image;
    declare readonly txtBan: Label;

    constructor() {
        super("BIRDPK_UI", BirdPkRankItem, BirdPkText.HELP);
        this.label = "BirdPkUI";
        this.initDisplayTouch([this.btnGetRank, this.btnBag]);
    }

    initilize(): void {
        this.refreshBan();
        this.refresh();
    }

    refresh(): void {
        const arena = BirdPkProxy.instance;
        const { rankList, rankNum, score, segment, getrank } = arena;
        this.scroll.dataList = rankList;
        this.txtInfor.textFlow = Lang.load(BirdPkText.STANDING, null, rankNum.v, score.v);
        this.showSeason(arena, segment.v, score.v);
        const open = RankProxy.instance.isRewardTime;
        // The dot needs an untaken reward, the reward hours and a place: place 12 in those hours
        // shows it, place 0 does not.
        this.imgDotRank.visible = !getrank.v && open && rankNum.v > 0;
        this.showBox(this.btnGetRank, getrank.v > 0, open);
    }

    refreshBan(): void {
        // A list that is not there yet counts as empty, and ids without a known bird drop out
        // before the names are joined.
        const banned = (BirdPkProxy.instance.banList ?? []).map(({ v }) => BirdProxy.instance.getInfo(v)?.name);
        this.txtBan.text = banned.filter(Boolean).join("、");
    }
}

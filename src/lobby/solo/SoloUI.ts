/*
 * Draws the solo ladder's lobby and reports taps on rows and team places as panel events, which
 * SoloPanel answers. What stays the same, such as the season's dates, the places and the
 * listeners, is set up once in the constructor. The list and the player's standing are read from
 * the proxies in initilize, while the season and the team have redraws of their own that can run
 * alone.
 */
import { TEAM } from "../../config/hero/team";
import { Activity } from "../../config/ids/Activity";
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { EventManager } from "../../core/EventManager";
import type { Label } from "../../engine/Label";
import { SoloProxy } from "../../model/duel/SoloProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import type { RankData } from "../../net/req/rank/RankData";
import { lay } from "../lay";
import { ALadderUI } from "../segment/ALadderUI";
import { SoloRankItem } from "./SoloRankItem";
import { SoloTeamItem } from "./SoloTeamItem";
import { SoloText } from "./SoloText";

/** The ladder's lobby. */
export class SoloUI extends ALadderUI {
    declare readonly txtTip: Label;
    private readonly team: readonly SoloTeamItem[];

    constructor() {
        super("SOLO_UI", SoloRankItem, SoloText.HELP);
        this.label = "SoloUI";
        // The dates come from the season's row in the activity table and are put into the tip
        // once, when the view is made.
        const { startStr, endStr } = row("activity_time", Activity.SOLO_SEASON);
        this.txtTip.text = Lang.load(SoloText.SEASON, null, startStr, endStr);
        this.scroll.list.on("itemTap", this.selectItem, this);
        // The index counts from 0 and the number shown from 1. Places stand 58 apart in one line:
        // the first at x = 522, the second at 580, the third at 638.
        this.team = lay(
            TEAM,
            this.group,
            i => new SoloTeamItem(i + 1),
            i => [522 + 58 * i, 447],
        );
        // The event does not say which place was tapped, because the chooser sets the whole team
        // at once.
        for (const place of this.team) place.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectTeam"));
    }

    private selectItem({ item }: { item: RankData }): void {
        // The row's data travels with the event and reaches the panel as event.data, where it is
        // the rival to challenge.
        EventManager.dispatchPanelEvent(this, "selectItem", item);
    }

    initilize(): void {
        const { rankList, rankNum, segName, segScore } = SoloProxy.instance;
        this.scroll.dataList = rankList;
        this.scroll.reset();
        this.txtInfor.textFlow = Lang.load(
            SoloText.STANDING,
            null,
            rankNum.v,
            MarkProxy.instance.getValue(Counter.SOLO_SCORE),
            segName,
            segScore.v,
        );
        // The season and the team are drawn by the same methods that later redraw them, so both
        // ways give the same picture.
        this.refresh();
        this.refreshTeam();
    }

    refresh(): void {
        const { segID, segScore } = SoloProxy.instance;
        this.showSeason(SoloProxy.instance, segID, segScore.v);
    }

    refreshTeam(): void {
        // A place shows the hero at its own index in soloTeam, so the order stored there is the
        // order on screen.
        for (const [i, place] of this.team.entries()) place.showHero(LordProxy.instance.soloTeam[i]);
    }
}

/*
 * Shows both teams as two rows of tappable places, with their power. The places send panel events
 * on which DuelTeamPanel acts, and refresh reads the teams anew from LordProxy after every change.
 */
import { TEAM } from "../../config/hero/team";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { DuelProxy } from "../../model/duel/DuelProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { lay } from "../lay";
import { DuelTeamItem } from "./DuelTeamItem";
import { DuelText } from "./DuelText";
import { showHeroes } from "./showHeroes";

const SCALE = 1.25;

export class DuelTeamUI extends LayoutEUI {
    declare readonly btnClose: Image;
    declare readonly btnReset0: Button;
    declare readonly btnReset1: Button;
    declare readonly txtBR: Label;
    /**
     * Field initialisers run after super returns and before the rest of the constructor, so the
     * layout already exists when the places are added to it.
     */
    private readonly main = this.layTeam(184, "selectMain");
    private readonly second = this.layTeam(367, "selectFu");

    constructor() {
        super("DUEL_TEAM_UI");
        this.initDisplayTouch([this.btnClose]);
        this.initBtnTouch([this.btnReset0, this.btnReset1]);
    }

    /**
     * Places stand 112 apart, so the third is at 182 + 112 * 2 = 406.
     */
    private layTeam(y: number, event: string): DuelTeamItem[] {
        const places = lay(
            TEAM,
            this,
            () => new DuelTeamItem(),
            i => [182 + 112 * i, y],
        );
        for (const place of places) {
            place.scale.set(SCALE);
            // The event names only the team, not the place: a tap on any place opens the choice
            // for the whole team.
            place.on("pointertap", () => EventManager.dispatchPanelEvent(this, event));
        }
        return places;
    }

    refresh(): void {
        const { duelMain, duelFu } = LordProxy.instance;
        showHeroes(this.main, duelMain);
        showHeroes(this.second, duelFu);
        this.txtBR.text = Lang.load(DuelText.TEAM_POWER, null, DuelProxy.instance.curBR);
    }
}

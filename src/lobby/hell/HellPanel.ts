/*
 * Runs the main window of the tower: it shows the current floor, lets the player choose a team and
 * starts the fight once the checks pass. Touches arrive in onPanel by button name. A chosen team
 * is stored in HellProxy, from which both the view and the checks read it, so the panel keeps no
 * copy. Events refresh the red dot and the energy in between.
 */
import { CommonText } from "../../config/CommonText";
import { DefineData } from "../../config/DefineData";
import { TEAM } from "../../config/hero/team";
import { Lang } from "../../config/Lang";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { Location } from "../../core/scene/Location";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { openSide } from "../../home/modules";
import { WindowSet } from "../../home/WindowSet";
import { DotChecker } from "../../model/dot/DotChecker";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { HellProxy } from "../../model/unlock/HellProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { enterFloor } from "./enterFloor";
import { HellText } from "./HellText";
import { HellUI } from "./HellUI";
import { TeamChoosePanel } from "./TeamChoosePanel";

/** The current floor of the tower, and who is to fight for it. */
export class HellPanel extends ScenePanel<HellUI> {
    protected override readonly view = HellUI;
    /**
     * Collects the windows opened through openSide, so that destroy can end them together.
     */
    private readonly _windows = new WindowSet();
    private _choose: TeamChoosePanel | null = null;

    override layout(): void {
        super.layout();
        this._ui.label = "HellUI";
        this.listen(EventName.REFRESH_RED_DOT, this.refreshDot);
        this.listen(EventName.REFRESH_ASSET, this.refreshEnergy);
    }

    override show(): void {
        super.show();
        // A current floor is required here: the view unpacks it and would throw on null.
        const floor = HellProxy.instance.curInfo!;
        this._ui.initilize(floor);
        // Prepares the battle of the shown floor while the player is still choosing a team.
        SceneManager.instance.prepareBattle(Location.HELL, floor);
        this.refreshDot();
    }

    override onPanel({ nameType }: PanelEvent<HellUI>): void {
        if (nameType === "btnClose") void SceneManager.instance.create(SceneID.HOME);
        else if (nameType === "btnTeam") this.showTeam();
        else if (nameType === "btnEnter") this.handleEnter();
        else openSide(nameType, this._windows);
    }

    private showTeam(): void {
        // Built at the first touch and filled again at later ones. The method is passed unbound,
        // so the panel goes along as its this.
        this._choose ??= new TeamChoosePanel(this.chooseCallback, this);
        this._choose.initilize(TEAM, HellText.CHOOSE_TEAM);
    }

    chooseCallback(heroes: readonly HeroGameVO[]): void {
        // Must come before refreshTeam, which reads the team from HellProxy and would otherwise
        // draw the old one.
        HellProxy.instance.setTeam(heroes);
        this._ui.refreshTeam();
    }

    /**
     * The first check that fails ends the attempt. An incomplete team is questioned only if the
     * lord has heroes to spare: were TEAM 5, three chosen out of three would go straight in, and
     * three out of four would ask first.
     */
    handleEnter(): void {
        const { curInfo, teamList } = HellProxy.instance;
        const { instance: lord } = LordProxy;
        if (!curInfo?.isOpen) EffectManager.addPopLang(CommonText.CLOSED);
        else if (!lord.hasEnergy(DefineData.ENERGY_HELL.v)) return;
        else if (!teamList.length) EffectManager.addPopLang(HellText.NO_TEAM);
        else if (teamList.length < TEAM && lord.vo.hero.list.length > teamList.length)
            PromptFrame.instance.create(Lang.load(HellText.ASK_INCOMPLETE), this.confirmEnter, this);
        else this.confirmEnter();
    }

    confirmEnter(): void {
        enterFloor();
    }

    private refreshDot(): void {
        this._ui.imgDotPack.visible = DotChecker.hasPackDot;
    }

    private refreshEnergy(): void {
        this._ui.showEnergy();
    }

    override destroy(): void {
        this._windows.destroy();
        this._choose?.destroy();
        // Cleared so that a destroyed panel can't be filled again.
        this._choose = null;
        super.destroy();
    }
}

/*
 * Connects the map view of an area with the actions it offers. The view sends named panel events,
 * and `onPanel` turns them into a scene change, a battle preview, a box claim or a side window.
 * Subclasses hold the current area and decide how a battle or the world map opens. Showing the
 * panel and travelling both end in `showTown`, which fills the view anew.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { EventName } from "../../core/EventName";
import { AssetDict } from "../../core/load/AssetDict";
import { TipGroup } from "../../core/load/TipGroup";
import type { PanelEvent } from "../../core/PanelEvent";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { openSide } from "../../home/modules";
import { WindowSet } from "../../home/WindowSet";
import type { StageVO } from "../../model/campaign/StageVO";
import type { StarAreaVO } from "../../model/campaign/StarAreaVO";
import { takeBox } from "../../model/campaign/takeBox";
import { DotChecker } from "../../model/dot/DotChecker";
import { RewardUtils } from "../../model/good/RewardUtils";
import { TipManager } from "../../ui/tips/TipManager";
import { SecretManager } from "../secret/SecretManager";
import type { AMapUI } from "./AMapUI";
import type { ATownItem } from "./ATownItem";

/** The map of one area, from which its battles, its star boxes and the lord's own windows open. */
export abstract class AMapPanel<
    Area extends StarAreaVO,
    Stage extends StageVO,
    UI extends AMapUI<Area, ATownItem<Stage>>,
> extends ScenePanel<UI> {
    /**
     * Side windows opened from this map; they are destroyed along with it.
     */
    private readonly _windows = new WindowSet();

    constructor() {
        super(false);
    }

    /** The area shown. */
    protected abstract get area(): Area;
    protected abstract showMap(): void;
    abstract selectTown(stage: Stage): void;

    override show(): void {
        super.show();
        // Runs at each show, so that progress made since the last one appears on the map.
        this.showTown(this.area);
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_RED_DOT, this.refreshDot);
    }

    /** Switches to another area once its background is loaded. */
    travel(area: Area, arrive: () => void): void {
        const ground = this._ui.groundOf(area.baseInfo.id);
        AssetDict.checkGroup(new TipGroup([ground], ground), () => {
            // Has to be read before `arrive`, which may change the current area; afterwards the
            // comparison could no longer tell that the area is new.
            const isElsewhere = area !== this.area;
            arrive();
            // For the area already shown, `arrive` and the sound are enough and the map is not
            // rebuilt.
            if (isElsewhere) this.showTown(area);
            SoundManager.audio.play("AUDIO_CONFIRM");
        });
    }

    showTown(area: Area): void {
        this._ui.initilize(area);
        this.refreshDot();
        SecretManager.instance.layout();
    }

    override onPanel({ nameType, data }: PanelEvent<UI, unknown>): void {
        if (nameType === "btnClose") void SceneManager.instance.create(SceneID.HOME);
        else if (nameType === "btnWorld") this.showMap();
        else if (nameType === "selectTown") this.selectTown(data as Stage);
        else if (nameType === "selectBox") this.selectBox(data as number);
        else openSide(nameType, this._windows);
    }

    selectBox(index: number): void {
        const { area } = this;
        // The names are put together before the claim, so they describe the box as it was when
        // tapped.
        const inside = RewardUtils.concatName(area.baseInfo.getReward(index));
        // A successful claim redraws the boxes; if it is refused, the tap shows the contents
        // instead.
        if (takeBox(area, index)) this._ui.refreshBox();
        else TipManager.instance.show("PAPER", `${Lang.load(CommonText.INSIDE)}<br>${inside}`);
    }

    refreshDot(): void {
        this._ui.imgDotPack.visible = DotChecker.hasPackDot;
        this._ui.imgDotDepot.visible = DotChecker.hasDepotDot;
    }

    override destroy(): void {
        this._windows.destroy();
        super.destroy();
    }
}

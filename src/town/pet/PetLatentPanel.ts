import { DefineData } from "../../config/DefineData";
import type { PetLatentInforVO } from "../../config/pet/PetLatentInforVO";
import type { PanelEvent } from "../../core/PanelEvent";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Ink } from "../../engine/inks";
import { NeedUtils } from "../../model/good/NeedUtils";
import type { PetLatentVO } from "../../model/pet/PetLatentVO";
import { PetProxy } from "../../model/pet/PetProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PetChildPanel } from "./PetChildPanel";
import { PetLatentUI } from "./PetLatentUI";
import { PetText } from "./PetText";

/** The most latents that share an attribute. */
const SAME = 3;

/** Opens a pet's latents and rerolls them. */
export class PetLatentPanel extends PetChildPanel<PetLatentUI> {
    protected override readonly view = PetLatentUI;

    override show(): void {
        super.show();
        this._ui.initilize(this.pet);
    }

    override onPanel({ nameType, data }: PanelEvent<PetLatentUI>): void {
        if (nameType === "btnOK") void this.handleOK();
        else if (nameType === "selectItem") void this.handleUnlock(data as PetLatentVO);
    }

    private async handleUnlock(latent: PetLatentVO): Promise<void> {
        const need = DefineData.PET_LATENT_NEED[latent.index];
        if (NeedUtils.isLack([need])) return;
        NeedUtils.useMulti([need]);
        this.draw(latent);
        await this.confirm();
        this._ui.refreshLock();
    }

    private async handleOK(): Promise<void> {
        const open = this.pet.latentArr.filter(latent => latent.isOpen);
        const { needList } = this._ui;
        if (!open.length) {
            EffectManager.addPopLang(PetText.OPEN_LATENT_FIRST);
            return;
        }
        if (NeedUtils.isLack(needList)) return;
        NeedUtils.useMulti(needList);
        for (const latent of open) this.draw(latent);
        await this.confirm();
        this._ui.refreshItem();
    }

    private draw(latent: PetLatentVO): void {
        const row = ArrayUtils.randomOne(this.collectInfos());
        latent.curID.setv(row.id);
        latent.curValue.setv(row.randValue);
    }

    /** What can be drawn now; a latent that is being rerolled still counts as what it is. */
    private collectInfos(): PetLatentInforVO[] {
        const held = this.pet.latentArr.filter(latent => latent.isOpen).map(({ info }) => info.attID);
        return PetProxy.instance.latentConfigs.filter(({ attID }) => held.filter(id => id === attID).length < SAME);
    }

    private async confirm(): Promise<void> {
        await StoreProxy.instance.saveAwait();
        this.pet.updateAtt();
        this.needRefresh = true;
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }
}

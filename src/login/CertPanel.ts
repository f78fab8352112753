import { Layers } from "../core/Layers";
import { TweenPanel } from "../core/panel/TweenPanel";
import { Cert_Submit_Req } from "../net/req/account/Cert_Submit_Req";
import { EffectManager } from "../ui/effects/EffectManager";
import { CertUI } from "./CertUI";

/** Asks for the person behind the account, as the law wants to know the age of players. */
export class CertPanel extends TweenPanel {
    private _ui!: CertUI;
    private readonly request = new Cert_Submit_Req();

    constructor(
        private readonly callback: () => void,
        private readonly owner: unknown = null,
    ) {
        super();
        this.request.initCallback(this.certCallback, this);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override layout(): void {
        super.layout();
        this._ui = new CertUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel(): void {
        const name = this._ui.txtName.text.trim();
        const number = this._ui.txtNum.text.trim();
        if (!name) EffectManager.addPopLang(30);
        else if (number.length !== 18) EffectManager.addPopLang(31);
        else this.request.send(number, name);
    }

    private certCallback(): void {
        this.setVisible(false);
        this.callback.call(this.owner);
    }

    override destroy(): void {
        super.destroy();
        this.request.destroy();
    }
}

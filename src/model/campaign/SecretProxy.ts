import type { SecretInforVO } from "../../config/campaign/SecretInforVO";
import { SaveMark } from "../../core/scene/SaveMark";
import { once, single } from "../../engine/single";
import { readClaims, writeClaims } from "../ClaimVO";
import type { Holder } from "../Holder";
import { SecretVO } from "./SecretVO";

/** The stars hidden on the screens. */
export class SecretProxy implements Holder {
    static get instance(): SecretProxy {
        return single(SecretProxy);
    }

    list: SecretVO[] = [];

    constructor() {
        once(SecretProxy, "instance!");
    }

    set configs(rows: SecretInforVO[]) {
        this.list = rows.map(row => new SecretVO(row));
    }

    startNew(): void {
        readClaims(this.list);
    }

    set loadData(section: string | null | undefined) {
        readClaims(this.list, section);
    }

    get saveData(): string | null {
        return writeClaims(this.list) || null;
    }

    getVO(id: number): SecretVO | null {
        return this.list.find(secret => secret.baseInfo.id === id) ?? null;
    }

    /** Whether the current scene still hides one, be it open yet or not. */
    get hasSecret(): boolean {
        const { curID } = SaveMark.instance;
        return this.list.some(secret => !secret.isComplete && secret.baseInfo.sceneID === curID);
    }
}

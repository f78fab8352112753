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
        for (const secret of this.list) secret.status.setv(0);
    }

    set loadData(section: string | null | undefined) {
        this.startNew();
        for (const id of readIDs(section)) this.getVO(id)?.status.setv(1);
    }

    get saveData(): string | null {
        const found = this.list.filter(secret => secret.isComplete).map(secret => secret.baseInfo.id);
        return found.join("&") || null;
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

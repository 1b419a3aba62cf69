namespace LadleLane.Game;

// The friends who only go from here to there, each in a way of its own.

public sealed class AF_AccordionCat : AnimalFriendBase
{
    protected override async Task MoveFSM()
    {
        await MoveRandom("Walk");
        await (Chance.Percent(50) ? Perform("Accordion_Edit", 7) : Perform("Idle", 5));
    }
}

public sealed class AF_BakeryBag : AnimalFriendBase
{
    protected override async Task MoveFSM()
    {
        await MoveRandom("Walk");
        await Perform("Idle", 10);
    }
}

public sealed class AF_FlyingShrew : AnimalFriendBase
{
    protected override bool Flies => true;

    protected override async Task MoveFSM()
    {
        await FlyingMoveRandom("Walk");
        await Perform("Idle1", 10);
    }
}

public sealed class AF_Hamster : AnimalFriendBase
{
    protected override bool Flies => true;

    protected override async Task MoveFSM()
    {
        await FlyingMoveRandom("Walk");
        await Perform("Idle", 5);
    }
}

public sealed class AF_Mermaid : AnimalFriendBase
{
    protected override async Task MoveFSM()
    {
        await MoveRandom("Walk");
        await Perform("Idle", 10);
    }
}

public sealed class AF_Panda : AnimalFriendBase
{
    protected override async Task MoveFSM()
    {
        await MoveRandom("Walk");
        await Perform(Chance.Percent(50) ? "Idle1" : "Idle2", 10);
    }
}

public sealed class AF_Penguin : AnimalFriendBase
{
    protected override async Task MoveFSM()
    {
        await MoveRandom("Walk");
        var slips = Chance.Percent(50);
        if (slips) await Perform("Fall_Down", 4.2);
        await Perform("Idle", slips ? 5.8 : 10);
    }
}

public sealed class AF_Quokka : AnimalFriendBase
{
    protected override async Task MoveFSM()
    {
        await MoveRandom("Walk");
        var poses = Chance.Percent(50);
        if (poses) await Perform("Selfie", 3);
        await Perform("Idle", poses ? 2 : 5);
    }
}

namespace LadleLane.Game;

/// <summary>What the restaurant tells the rest of the game over <c>G.Msg</c>.</summary>
public static class GlobalMsg
{
    /// <summary>A customer has finished its meal: the same cat may come again.</summary>
    public readonly record struct OnDespawnCat(int catIdx);

    /// <summary>The ground inside the box has changed, and cats must find new ways round it.</summary>
    public readonly record struct OnBoundsRescan(Bounds bounds);

    public readonly record struct OnResearchSlotClick(int slotIdx);

    public readonly record struct OnPurchaseNewCat(CatCategory CatType, int CatIdx);

    public readonly record struct OnStartFatCatTime;

    public readonly record struct OnAccountLinkOtherPlatform;

    public readonly record struct OnChangedCameraOrthographicSize;

    public readonly record struct OnReadNotice;

    public readonly record struct OnChangedItem(int itemId, int itemCount);
}

/// <summary>The street stands behind the title, which may go now.</summary>
public readonly record struct OnLoadMainComplete;

/// <summary>A building wants its screen: what it is, or what it would cost where it is to stand.</summary>
public sealed record OnBuildingTapped(CraftBuildType Type, int Id, bool IsOwned, SceneObject? Place = null, bool ShowsLooks = false);

/// <summary>A small game has begun.</summary>
public readonly record struct OnMinigameStart;

/// <summary>A new guest is being welcomed.</summary>
public readonly record struct OnWelcomeGuest;

/// <summary>The player wants to go to a season event.</summary>
public readonly record struct OnGoToSeasonEvent(string EventUid);

/// <summary>Lets the player drag the camera, or stops it.</summary>
public readonly record struct OnDragControl(bool _drag);

/// <summary>The player is there: the camera stops following the owner cat, and with activeCanvas the screens come back.</summary>
public sealed record OnPauseFollowCamera(bool activeCanvas);

public readonly record struct OnImmediateFollowOwner(int setFps);

/// <summary>A new day has begun; published after every run, whether something was due or not.</summary>
public readonly record struct OnDailyReset;

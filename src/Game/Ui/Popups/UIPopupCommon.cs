namespace LadleLane.Game;

/// <summary>
/// The base of every popup. A new one is two short files, and nothing else has to be told about it:
/// <code>
/// // TeaPopup.cs: what it does
/// [Popup(TeaPopup.popupName)]
/// public sealed partial class TeaPopup : UIPopupCommon
/// {
///     public const string popupName = "Tea Popup";
///
///     [Shown(popupName)]
///     public static async Task Show()
///     {
///         var (tea, popup) = await UIPopupCommonExtensions.Show&lt;TeaPopup&gt;(popupName);
///         tea.Init(cups: 3);
///         popup.Show();
///     }
///
///     private void Init(int cups) => amount.Text = cups.ToLookUpString();
///
///     private void OnClickDrink() => Popup.Hide();
/// }
///
/// // TeaPopup.View.cs: what it looks like. Texts are ids of the Localize tables.
/// public sealed partial class TeaPopup
/// {
///     private readonly Label amount = new("amount") { LetterSize = 60 };
///
///     protected override void Build()
///     {
///         var card = AddCard("tea_title", 900, 700);
///         card.Body.Add(amount);
///         card.Body.Add(new TextButton("drinkBtn", "tea_drink") { Offset = new Vector2(0, 200) }).Clicked += OnClickDrink;
///     }
/// }
/// </code>
/// Override <see cref="OnShow"/> and <see cref="OnHide"/> to follow the player's data while it is open, and call the base first.
/// </summary>
public abstract class UIPopupCommon : Behaviour
{
    /// <summary>Any popup has gone.</summary>
    public static event VoidDelegate? OnHiddenPopup;

    /// <summary>What shows and hides it.</summary>
    public UIPopup Popup => (UIPopup)Object;

    /// <summary>What takes the presses.</summary>
    public Widget Raycaster => Popup;

    public bool IsVisible => Popup.IsUp;

    /// <summary>It hears when its popup comes and goes.</summary>
    public bool IsRegisteredEvents { get; private set; }

    public void PlayBGM(string bgm) => SoundController.PlayBGM(bgm, false);

    public void PlaySfx(string sfx) => SoundController.PlaySfx(sfx, true);

    [FreshStart]
    public static void Reset() => OnHiddenPopup = null;

    internal void Create()
    {
        Popup.ShowStarted += () => OnShow();
        Popup.ShowEnded += () => OnVisible();
        Popup.HideStarted += () => OnHide();
        Popup.HideEnded += () => OnHidden();
        IsRegisteredEvents = true;
        Build();
    }

    /// <summary>Puts the widgets on the popup, once.</summary>
    protected abstract void Build();

    protected virtual void OnShow() { }

    protected virtual void OnVisible() => Raycaster.Touchable = true;

    /// <summary>From here on, presses go to what lies behind.</summary>
    protected virtual void OnHide() => Raycaster.Touchable = false;

    protected virtual void OnHidden()
    {
        OnHiddenPopup?.Invoke();
        Raycaster.Touchable = true;
    }

    /// <summary>The cream card with a title and a button that closes the popup, as a press beside it does.</summary>
    protected PopupCard AddCard(string title, float width, float height) => AddCard(new PopupCard(title, width, height));

    protected PopupCard AddCard(PopupCard card)
    {
        AddSheet(card).CloseButton.Mark($"close_{Popup.Name}").Clicked += Popup.Hide;
        Popup.HidesOnOverlay = true;
        return card;
    }

    /// <summary>A card of any kind, which is heard to arrive. How it is closed is up to the popup.</summary>
    protected T AddSheet<T>(T sheet) where T : Widget
    {
        Popup.ShowStarted += ScreenSound.Card;
        return Popup.Container.Add(sheet);
    }
}

/// <summary>For popups that answer the back key themselves.</summary>
public interface IOnClickBack
{
    void OnClickBack();
}

/// <summary>For popups that a shortcut can open by name alone.</summary>
public interface IUI_Popup_ShortCut
{
    void Init();
}

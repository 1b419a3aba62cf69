namespace LadleLane.Game;

/// <summary>Shows a film. Who stays to the end has earned something; who wants to leave is asked once more.</summary>
[Popup(CatCinema.popupName)]
public sealed partial class CatCinema : UIPopupCommon, IOnClickBack
{
    public const string popupName = "Cat Cinema";

    private const float FilmTime = 10;

    private readonly List<Canvas> hidden = [];
    private bool? watched;

    /// <summary>True when it was watched to its end.</summary>
    public static async Task<bool> Show(ObjectTemplate film)
    {
        var (cinema, popup) = await UIPopupCommonExtensions.Show<CatCinema>(popupName);
        popup.Show();
        return await cinema.Play(film);
    }

    public void OnClickBack() => AskToLeave();

    private async Task<bool> Play(ObjectTemplate template)
    {
        watched = null;
        SetCurtain(0);
        countdown.Show(FilmTime, FilmTime);
        await Wait.Until(() => !Popup.IsShowing);
        if (!Popup.IsUp) return false;
        SceneObject? film = null;
        try
        {
            Begin(film = template.Create());
            await Wait.Frames(2);
            MoveCurtain(1);
            await Run();
            if (Popup.IsUp) await MoveCurtain(0).Finished();
        }
        finally
        {
            End(film);
        }
        return watched == true;
    }

    /// <summary>Counts down until the film is over or the player has gone.</summary>
    private async Task Run()
    {
        for (var end = Clocks.Unscaled + FilmTime; watched is null; await Wait.Frames())
        {
            var left = (float)(end - Clocks.Unscaled);
            countdown.Show(Math.Max(0, left), FilmTime);
            if (left <= 0) watched = true;
            else if (!Popup.IsUp) watched = false;
        }
        if (asking) Popups.Hide("YesorNo").Forget();
        asking = false;
    }

    /// <summary>While the curtain is closed, hides the screens under the cinema and puts up the film's stage.</summary>
    private void Begin(SceneObject film)
    {
        foreach (var canvas in Screens.Canvases)
            if (canvas != Popup && canvas.Order <= Popup.Order && canvas.Alpha > 0) hidden.Add(canvas);
        foreach (var canvas in hidden) canvas.Alpha = 0;
        Scenes.Current.Add(film);
        film.Get<Animator>()!.OnEvent += Hear;
    }

    /// <summary>What a film calls out is a sound, or that it was funny.</summary>
    private void Hear(string call)
    {
        if (call == "laugh") guests.ForEach(static guest => guest.Laugh());
        else SoundController.PlaySfx(call, multiPlay: true);
    }

    private void End(SceneObject? film)
    {
        film?.Destroy();
        Tween.Kill(this);
        SetCurtain(0);
        foreach (var canvas in hidden) canvas.Alpha = 1;
        hidden.Clear();
        Popup.Hide();
    }
}

namespace LadleLane.Game;

public static class AnimationUtil
{
    private const float FadeShare = 0.1f;

    /// <summary>Seconds; 0 for a state that there is none of.</summary>
    public static float GetAnimationLength(Animator animator, string stateName) => animator.Length(stateName);

    /// <summary>Passes into the state within a tenth of what is played now.</summary>
    public static void SetCatAnimation(Animator animator, string stateName) =>
        animator.Play(stateName, animator.Length(animator.State) * FadeShare);
}

namespace Zavo;

/// <summary>One of the views of the friends' dialog. It builds itself when it is first shown.</summary>
public abstract class FriendsUIContainer : MenuPart
{
    protected FriendsHomeModal modalBase = null!;

    private bool initialised;

    protected FriendsUIContainer()
    {
        View = new Column { Name = GetType().Name, Gather = 0.5f };
        View.Add(this);
    }

    public Column View { get; }

    public virtual void Init(FriendsHomeModal modal)
    {
        if (initialised)
            return;

        modalBase = modal;
        InitReferences();
        UpdateTranslations();
        InitButtonOnclicks();
        initialised = true;
    }

    protected abstract void InitReferences();

    protected abstract void InitButtonOnclicks();

    protected abstract void UpdateTranslations();

    protected void ShowOptions() => modalBase.ChangeView(FriendsHomeModal.GroupContainer.Options);
}

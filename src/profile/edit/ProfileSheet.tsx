import { useEffect, useRef, useState } from 'preact/hooks';
import { t } from '../../data/texts';
import { type EventName, type EventParams, logAnalyticsEvent } from '../../gateway/events';
import { Icon } from '../../ui/art/icons/Icon';
import { Vimzo } from '../../ui/art/vimzo/Vimzo';
import { openPopup } from '../../ui/popups/stack';
import { showSnackBar } from '../../ui/SnackBar';
import { useScope } from '../../ui/useScope';
import { avatarAt } from '../avatars';
import { ProfilePicture } from '../ProfilePicture';
import { shrinkPhoto } from '../photo';
import {
  avatarPaths,
  defaultUserName,
  isDefaultUserName,
  profile,
  readName,
  type UserProfile,
} from '../profile';
import { EditSheet } from './EditSheet';
import css from './ProfileSheet.module.css';

interface Opening {
  /** From where it was opened, as events call it. */
  source: 'avatar' | 'edit_button' | 'leaderboard';
  /** The page that its events belong to. */
  page?: string;
  title?: string;
  /** The Vimzo that a user without a picture starts with, counted from 0. */
  avatar?: number;
}

type Picture = Pick<UserProfile, 'profileImageSourceTypEnum' | 'assetImagePath' | 'galleryImageBytes'>;

/** Lets the user choose a picture and a name, which no event tells. Settles when the sheet has closed. */
export function openProfileSheet({ page = 'progress', ...opening }: Opening): Promise<void> {
  const { source } = opening;
  const log = (event: EventName, params: EventParams) => logAnalyticsEvent(event, params, { page });
  const options = { category: 'profile', optionImage: pictureOption(profile.value) };
  if (source === 'avatar') log('click_avatar_icon', options);
  if (source === 'edit_button') log('click_edit_icon', options);
  log('modal_opened', { ...options, source });
  return openPopup(close => <ProfileSheet {...opening} log={log} close={() => close()} />, {
    testId: 'editProfileBottomSheet',
  });
}

/** The place of a Vimzo among the nine, "gallery" for a photo. */
function pictureOption(picture: Picture): string | undefined {
  const { profileImageSourceTypEnum: source, assetImagePath, galleryImageBytes } = picture;
  if (source === 'assets') return avatarOption(assetImagePath);
  return source === 'gallery' && galleryImageBytes ? 'gallery' : undefined;
}

/** A photo that was tried and dropped again isn't kept. */
function chosenFields({ profileImageSourceTypEnum, assetImagePath, galleryImageBytes }: Picture) {
  return profileImageSourceTypEnum === 'gallery'
    ? { profileImageSourceTypEnum, galleryImageBytes }
    : { profileImageSourceTypEnum, assetImagePath };
}

function avatarOption(path: string): string {
  const index = avatarPaths.indexOf(path);
  return String(index < 0 ? avatarPaths.length : index);
}

interface Props extends Omit<Opening, 'page'> {
  log: (event: EventName, params: EventParams) => void;
  close: () => void;
}

function ProfileSheet({ source, title, avatar, log, close }: Props) {
  const scope = useScope();
  const file = useRef<HTMLInputElement>(null);
  const [isReading, setReading] = useState(false);
  const [picture, setPicture] = useState<Picture>(profile.value);
  const [isPictureNew, setPictureNew] = useState(false);
  const [typedName, setTypedName] = useState<string>();
  const name = typedName ?? profile.value.userName;

  const choose = (change: Partial<Picture>, option: string) => {
    setPicture(current => ({ ...current, ...change }));
    setPictureNew(true);
    log('edit_option_selected', { category: 'profile', option, source });
  };
  const chooseAvatar = (path: string) =>
    choose({ profileImageSourceTypEnum: 'assets', assetImagePath: path }, avatarOption(path));

  useEffect(() => {
    const isFaceless = picture.profileImageSourceTypEnum === 'none';
    if (avatar !== undefined && isFaceless) chooseAvatar(avatarPaths[avatar]!);
  }, []);

  const takePhoto = async (chosen: File) => {
    setReading(true);
    const bytes = await scope.hold(shrinkPhoto(chosen).catch(() => undefined));
    setReading(false);
    if (!bytes) return showSnackBar(t('profilePhotoUnreadable'), 'top');
    choose({ profileImageSourceTypEnum: 'gallery', galleryImageBytes: bytes }, 'gallery');
    log('photo_uploaded', { source });
  };

  const save = async () => {
    const userName = readName(name);
    await profile.update({ ...(isPictureNew && chosenFields(picture)), ...(userName && { userName }) });
    const options = { category: 'profile', optionImage: pictureOption(picture), source };
    log('click_edit_save', options);
    log('modal_closed', options);
    if (!userName) showSnackBar(t('profileNameKept', { name: profile.value.userName }));
    close();
  };

  const leave = () => {
    const optionImage = isPictureNew ? pictureOption(picture) : undefined;
    const options = { category: 'profile', optionImage, source };
    log('click_modal_close', options);
    log('modal_closed', options);
    close();
  };

  return (
    <EditSheet
      name="editProfile"
      title={title ?? t('profileEditProfile')}
      header={
        <Stage picture={picture}>
          <button
            type="button"
            class={css.camera}
            data-testid="editProfileChooseFromGalleryButton"
            onClick={() => {
              log('click_gallery', {});
              file.current!.click();
            }}
          >
            <Icon name="camera" />
            {t('profileChoosePhoto')}
          </button>
          <input
            ref={file}
            type="file"
            accept="image/*"
            hidden
            onChange={({ currentTarget }) => {
              const [chosen] = currentTarget.files!;
              // The same file may be chosen again.
              currentTarget.value = '';
              if (chosen) void takePhoto(chosen);
            }}
          />
        </Stage>
      }
      isBusy={isReading}
      onSave={save}
      onClose={leave}
    >
      <fieldset>
        <legend class={css.label} data-testid="editProfilePictureLabel">
          {t('profileProfilePicture')}
        </legend>
        <div class={css.pictures}>
          {picture.galleryImageBytes && (
            <Choice
              picture={{ ...picture, profileImageSourceTypEnum: 'gallery' }}
              label={t('profileYourPhoto')}
              isChosen={picture.profileImageSourceTypEnum === 'gallery'}
              onClick={() => choose({ profileImageSourceTypEnum: 'gallery' }, 'gallery')}
              testId="editProfileGalleryAvatarButton"
            />
          )}
          {avatarPaths.map((path, i) => (
            <Choice
              key={path}
              picture={{ profileImageSourceTypEnum: 'assets', assetImagePath: path, galleryImageBytes: null }}
              label={t('profileAvatar', { number: i + 1 })}
              isChosen={picture.profileImageSourceTypEnum === 'assets' && picture.assetImagePath === path}
              onClick={() => chooseAvatar(path)}
              testId={`editProfileAvatar${i}`}
            />
          ))}
        </div>
      </fieldset>
      <label class={css.name}>
        <span class={css.label} data-testid="editProfileNameLabel">
          {t('profileName')}
        </span>
        <input
          type="text"
          class={css.field}
          value={isDefaultUserName(name) ? '' : name}
          placeholder={defaultUserName}
          maxLength={25}
          autocomplete="off"
          autocapitalize="off"
          enterkeyhint="done"
          data-testid="editProfileNameInput"
          onInput={event => setTypedName(event.currentTarget.value)}
          onKeyDown={event => event.key === 'Enter' && event.currentTarget.blur()}
        />
      </label>
    </EditSheet>
  );
}

/** The chosen Vimzo waves from a hill; a photo hangs in the sky. */
function Stage({ picture, children }: { picture: Picture; children: preact.ComponentChildren }) {
  const { profileImageSourceTypEnum: source, assetImagePath } = picture;
  const avatar = source === 'gallery' ? undefined : avatarAt(assetImagePath);
  return (
    <div class={css.stage}>
      <div key={avatar ? assetImagePath : source} class={css.shown}>
        {avatar ? (
          <Vimzo costume={avatar} pose="wave" size={136} />
        ) : (
          <ProfilePicture picture={picture} class={css.portrait} />
        )}
      </div>
      {children}
    </div>
  );
}

interface ChoiceProps {
  picture: Picture;
  label: string;
  isChosen: boolean;
  onClick: () => void;
  testId: string;
}

function Choice({ picture, label, isChosen, onClick, testId }: ChoiceProps) {
  return (
    <button
      type="button"
      class={css.choice}
      aria-label={label}
      aria-pressed={isChosen}
      data-testid={testId}
      onClick={onClick}
    >
      <ProfilePicture picture={picture} />
      {isChosen && <Icon name="check" class={css.check} />}
    </button>
  );
}
